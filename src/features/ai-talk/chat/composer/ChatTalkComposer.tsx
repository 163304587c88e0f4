import type { ChatAnalysisMode, ChatFortuneMode } from '@orlavo/shared-types/chat';
import type { RefObject } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import tarotPicture from '@/assets/chat/ai-talk/composer-tarot-mode.webp';
import zodiacNatalPicture from '@/assets/chat/ai-talk/composer-zodiac-natal.webp';
import { getChartModeIconSource } from '@/ui/pictures/chart-mode-icon';
import type { PressableProps } from '@/ui/press/Pressable';
import { ChatInputField, type ChatInputFieldProps } from './ChatInputField';
import { ComposerChip } from './ComposerChip';
import { type ComposerControl, type ComposerControlNames, TALK_CONTROL_NAMES } from './control-names';
import { DeepThinkingToggle } from './DeepThinkingToggle';

type AnchorRef = RefObject<ViewInstance | null>;

interface ComposerChoices {
  fortuneMode?: ChatFortuneMode | null;
  mode?: ChatAnalysisMode;
  /** Without it, there is no mode to choose. */
  modeLabel?: string;
  onMode: PressableProps['onPress'];
  modeAnchorRef?: AnchorRef;
  profileLabel: string;
  onProfile: () => void;
  /** Takes the profile away again, where that can be done. */
  onClearProfile?: () => void;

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

export type ChatTalkComposerProps = ChatInputFieldProps & ComposerChoices;

export function ChatTalkComposer({
  value,
  onChangeText,
  inputHeight,
  onInputHeight,
  onSend,
  onStop,
  isStreaming,
  disabled,
  ...choices
}: ChatTalkComposerProps) {
  const names = TALK_CONTROL_NAMES;
  const isStrong = Boolean(choices.fortuneMode) && choices.fortuneMode !== 'zodiac';
  const Chips = choices.spreadLabel ? TarotChips : AnalysisChips;
  return (
    <View style={styles.composer}>
      <View style={styles.controls}>
        <Chips {...choices} names={names} isStrong={isStrong} />
        <DeepThinkingToggle
          name={names.thinking}
          isOn={choices.thinking}
          isStrong={isStrong}
          isBesideTarot={Boolean(choices.spreadLabel)}
          onPress={choices.onThinking}
        />
      </View>
      <ChatInputField
        sendName={names.send}
        {...{ value, onChangeText, inputHeight, onInputHeight, onSend, onStop, isStreaming, disabled }}
      />
    </View>
  );
}

type ChipsProps<Control extends ComposerControl> = ComposerChoices & {
  names: Pick<ComposerControlNames, Control>;
  isStrong: boolean;
};

export const TarotChips = ({
  names,
  isStrong,
  spreadLabel = '',
  topicLabel = '',
  ...choices
}: ChipsProps<'spread' | 'topic'>) => (
  <>
    <ComposerChip
      kind="spread"
      name={names.spread}
      label={spreadLabel}
      picture={tarotPicture}
      onPress={choices.onSpread}
      anchorRef={choices.spreadAnchorRef}
      isStrong={isStrong}
    />
    <ComposerChip
      kind="topic"
      name={names.topic}
      label={topicLabel}
      onPress={choices.onTopic}
      anchorRef={choices.topicAnchorRef}
      isStrong={isStrong}
    />
  </>
);

const AnalysisChips = ({
  names,
  isStrong,
  fortuneMode,
  mode,
  modeLabel,
  ...choices
}: ChipsProps<'mode' | 'profile'>) => (
  <>
    {modeLabel !== undefined && (
      <ComposerChip
        kind="mode"
        name={names.mode}
        label={modeLabel}
        picture={mode && getModePicture(fortuneMode, mode)}
        onPress={choices.onMode}
        anchorRef={choices.modeAnchorRef}
        isStrong={isStrong}
      />
    )}
    <ComposerChip
      kind="profile"
      name={names.profile}
      label={choices.profileLabel}
      onPress={choices.onProfile}
      isStrong={isStrong}
    />
  </>
);

const getModePicture = (fortuneMode: ComposerChoices['fortuneMode'], mode: ChatAnalysisMode) =>
  fortuneMode === 'zodiac' && mode === 'natal' ? zodiacNatalPicture : getChartModeIconSource(mode);

const styles = StyleSheet.create({
  composer: { gap: 12, paddingHorizontal: 16 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
