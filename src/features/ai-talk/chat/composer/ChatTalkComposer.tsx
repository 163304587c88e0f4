import type { ChatAnalysisMode, ChatFortuneMode } from '@orlavo/shared-types/chat';
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import tarotPicture from '@/assets/chat/ai-talk/composer-tarot-mode.webp';
import zodiacNatalPicture from '@/assets/chat/ai-talk/composer-zodiac-natal.webp';
import { MessageInput } from '@/platform/message-input';
import { getChartModeIconSource } from '@/ui/chart-mode-icon';
import { FONT_FAMILY } from '@/ui/fonts';
import type { PressableProps } from '@/ui/Pressable';
import { ComposerChip } from './ComposerChip';
import { DeepThinkingToggle } from './DeepThinkingToggle';
import { SendOrStopButton } from './SendOrStopButton';

const MIN_INPUT_HEIGHT = 24;
const MAX_INPUT_HEIGHT = 144;

type AnchorRef = RefObject<View | null>;

export interface ChatTalkComposerProps {
  value: string;
  onChangeText: (text: string) => void;
  inputHeight: number;
  onInputHeight: (height: number) => void;
  onSend: (text: string) => void;
  onStop: () => void;
  isStreaming: boolean;
  disabled: boolean;

  fortuneMode?: ChatFortuneMode | null;
  mode?: ChatAnalysisMode;
  /** Without it, there is no mode to choose. */
  modeLabel?: string;
  onMode: PressableProps['onPress'];
  modeAnchorRef?: AnchorRef;
  profileLabel: string;
  onProfile: () => void;

  /** In a tarot conversation the spread and the topic take the places of the mode and the profile. */
  spreadLabel?: string;
  onSpread: () => void;
  spreadAnchorRef?: AnchorRef;
  topicLabel?: string;
  onTopic: () => void;
  topicAnchorRef?: AnchorRef;

  thinking: boolean;
  onThinking: () => void;
}

export function ChatTalkComposer({
  value,
  onChangeText,
  inputHeight,
  onInputHeight,
  onSend,
  onStop,
  isStreaming,
  disabled,
  ...choice
}: ChatTalkComposerProps) {
  const { t } = useTranslation('chat');
  const isStrong = Boolean(choice.fortuneMode) && choice.fortuneMode !== 'zodiac';
  return (
    <View style={styles.composer}>
      <View style={styles.controls}>
        {choice.spreadLabel ? (
          <TarotChips {...choice} isStrong={isStrong} />
        ) : (
          <AnalysisChips {...choice} isStrong={isStrong} />
        )}
        <DeepThinkingToggle isOn={choice.thinking} isStrong={isStrong} onPress={choice.onThinking} />
      </View>
      <View style={styles.field}>
        <MessageInput
          allowFontScaling={false}
          editable={!isStreaming && !disabled}
          onChangeText={onChangeText}
          onHeight={onInputHeight}
          onSubmit={onSend}
          placeholder={t('inputPlaceholder')}
          placeholderTextColor="#8F8A9E"
          style={[
            styles.input,
            { height: Math.min(Math.max(inputHeight, MIN_INPUT_HEIGHT), MAX_INPUT_HEIGHT) },
          ]}
          testID="chat-input"
          value={value}
        />
        {(isStreaming || value.trim() !== '') && (
          <SendOrStopButton
            isStreaming={isStreaming}
            disabled={disabled}
            onSend={() => onSend(value)}
            onStop={onStop}
          />
        )}
      </View>
    </View>
  );
}

type ChipsProps = Omit<ChatTalkComposerProps, keyof InputProps> & { isStrong: boolean };
type InputProps = Pick<
  ChatTalkComposerProps,
  | 'value'
  | 'onChangeText'
  | 'inputHeight'
  | 'onInputHeight'
  | 'onSend'
  | 'onStop'
  | 'isStreaming'
  | 'disabled'
>;

const TarotChips = ({
  spreadLabel = '',
  onSpread,
  spreadAnchorRef,
  topicLabel = '',
  onTopic,
  topicAnchorRef,
  isStrong,
}: ChipsProps) => (
  <>
    <ComposerChip
      kind="spread"
      label={spreadLabel}
      picture={tarotPicture}
      onPress={onSpread}
      anchorRef={spreadAnchorRef}
      isStrong={isStrong}
    />
    <ComposerChip
      kind="topic"
      label={topicLabel}
      onPress={onTopic}
      anchorRef={topicAnchorRef}
      isStrong={isStrong}
    />
  </>
);

const AnalysisChips = ({
  fortuneMode,
  mode,
  modeLabel,
  onMode,
  modeAnchorRef,
  profileLabel,
  onProfile,
  isStrong,
}: ChipsProps) => (
  <>
    {modeLabel && (
      <ComposerChip
        kind="mode"
        label={modeLabel}
        picture={mode && getModePicture(fortuneMode, mode)}
        onPress={onMode}
        anchorRef={modeAnchorRef}
        isStrong={isStrong}
      />
    )}
    <ComposerChip kind="profile" label={profileLabel} onPress={onProfile} isStrong={isStrong} />
  </>
);

const getModePicture = (fortuneMode: ChatTalkComposerProps['fortuneMode'], mode: ChatAnalysisMode) =>
  fortuneMode === 'zodiac' && mode === 'natal' ? zodiacNatalPicture : getChartModeIconSource(mode);

const styles = StyleSheet.create({
  composer: { gap: 12, paddingHorizontal: 16 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: MIN_INPUT_HEIGHT,
    maxHeight: MAX_INPUT_HEIGHT,
    marginVertical: 4,
    padding: 0,
    color: '#212121',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    outlineWidth: 0,
  } as object,
});
