/*
 * Lays out the composer as a single card: the input with its send or stop button on top, the chips
 * below. It decides nothing about the choices but shows what the props hold and passes every press
 * on. A spread label switches the lower row to the tarot chips; without one, the chart mode and
 * the profile are shown. The thinking toggle stays in both cases and is told whether it stands
 * beside tarot.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { MessageInput } from '@/platform/message-input';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { ChartModeChip } from '@/ui/menus/ChartModeChip';
import { clampInputHeight, isExpanded } from '../../dialogue/session/composer';
import { type ChatTalkComposerProps, TarotChips } from '../composer/ChatTalkComposer';
import { DeepThinkingToggle } from '../composer/DeepThinkingToggle';
import { SendOrStopButton } from '../composer/SendOrStopButton';
import { ProfilePickerChip } from './ProfilePickerChip';

/**
 * Keeps the empty field taller than a single line of 24, which leaves room to see and press it.
 */
const LEAST_INPUT_HEIGHT = 56;

const NAMES = {
  spread: { analytics: 'chat.chat.open_tarot_spread_selection', testID: 'chat-tarot-spread-button' },
  topic: { analytics: 'chat.chat.open_tarot_topic_selection', testID: 'chat-tarot-topic-button' },
  thinking: { analytics: 'chat.chat.toggle_deep_thinking' },
  send: { analytics: 'chat.chat.send_or_stop_message', testID: 'chat-send-button' },
};

/** One card for the question and for all that is chosen with it. */
export function StandaloneComposer(props: ChatTalkComposerProps) {
  // Streaming locks the input but leaves the button usable, as it then has to stop the answer.
  // Otherwise the button is off when the composer is disabled or the text is blank: three spaces
  // trim to nothing and can't be sent.
  const { value, isStreaming, disabled } = props;
  const { t } = useTranslation('chat');
  // The clamped height is raised to the least height only for drawing. If the clamp gives 24, the
  // field is 56 high, yet isExpanded still judges the 24. Passing it the raised value could make a
  // short text count as expanded.
  const height = clampInputHeight(props.inputHeight);
  return (
    <FieldFrame style={styles.card}>
      <Blur intensity={30} tint="light" style={styles.blur} />
      <View style={styles.writing}>
        <MessageInput
          accessibilityLabel={t('inputPlaceholder')}
          editable={!isStreaming && !disabled}
          onChangeText={props.onChangeText}
          onHeight={props.onInputHeight}
          onSubmit={props.onSend}
          placeholder={t('inputPlaceholder')}
          placeholderTextColor={PALETTE.inkMuted}
          style={[
            styles.input,
            { height: Math.max(height, LEAST_INPUT_HEIGHT) },
            isExpanded({ height }) && styles.expanded,
          ]}
          testID="chat-input"
          value={value}
        />
        <SendOrStopButton
          name={NAMES.send}
          isStreaming={isStreaming}
          disabled={!isStreaming && (disabled || value.trim() === '')}
          onSend={() => props.onSend(value)}
          onStop={props.onStop}
        />
      </View>
      <View style={styles.controls}>
        {props.spreadLabel ? <TarotChips {...props} names={NAMES} isStrong /> : <ChartChips {...props} />}
        <DeepThinkingToggle
          name={NAMES.thinking}
          isOn={props.thinking}
          isStrong
          isBesideTarot={Boolean(props.spreadLabel)}
          onPress={props.onThinking}
        />
      </View>
    </FieldFrame>
  );
}

/**
 * The chips for questions without tarot. The mode chip needs a mode and a label, where an empty
 * label still counts as one. Its wrapping view carries the anchor ref for the mode menu and
 * mustn't be collapsed, or there would be nothing to measure.
 */
function ChartChips({ fortuneMode, mode, modeLabel, ...choices }: ChatTalkComposerProps) {
  const { t } = useTranslation('chat');
  return (
    <>
      {mode && modeLabel !== undefined && (
        <View ref={choices.modeAnchorRef} collapsable={false} style={styles.mode}>
          <ChartModeChip
            variant="aiTalk"
            accessibilityLabel={t('composer.chartModeButton')}
            mode={mode}
            label={modeLabel}
            onPress={choices.onMode}
          />
        </View>
      )}
      <ProfilePickerChip
        label={choices.profileLabel}
        onPress={choices.onProfile}
        onClear={choices.onClearProfile}
        testID={fortuneMode === 'vedic' ? 'chat-vedic-profile-button' : undefined}
      />
    </>
  );
}

/**
 * The writing row's least height is the input's 56 plus its top margin of 4, so 60. The input's
 * greatest height comes from clamping infinity, which yields the clamp's own upper bound and keeps
 * the two in step. The blur fills the card behind the content and takes no touches; it repeats the
 * radius of 24 to match the card's corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    padding: 12,
    gap: 8,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  blur: { ...StyleSheet.absoluteFill, borderRadius: 24, overflow: 'hidden', pointerEvents: 'none' },
  writing: { minHeight: LEAST_INPUT_HEIGHT + 4, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    maxHeight: clampInputHeight(Number.POSITIVE_INFINITY),
    marginTop: 4,
    paddingVertical: 0,
    paddingHorizontal: 4,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    outlineWidth: 0,
  } as object,
  // Several lines keep their distance from the chips.
  expanded: { marginBottom: 4 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Takes only the room that the words beside it leave.
  mode: { flexBasis: 104, flexGrow: 1, maxWidth: 116 },
});
