/*
 * Draws the bar under the room chat: an emoji button, the text field and a send button in one
 * pill, the room's actions beside it and the emoji panel below. It holds no state of its own.
 * Text, caret, focus and sending are reported through callbacks, and what it shows comes back in
 * as props, so the parent decides what a key press changes.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { withoutSecondTap } from '@/platform/modal';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface LiveRoomComposerBarProps {
  /**
   * The field is controlled: typed text stays once the parent passes it back here. While the chat
   * is hidden the field shows nothing, but the draft remains with the parent and reappears
   * afterwards.
   */
  draft: string;
  /** Moves the caret. Absent, the field keeps its own. */
  messageSelection?: TextInputProps['selection'];
  /**
   * Not called while the chat is hidden, so emptying the shown field can't wipe the draft.
   */
  onChangeText: (text: string) => void;
  onSelectionChange: TextInputProps['onSelectionChange'];
  onFocus: () => void;
  /** With the field's text when the return key asks, without one for the button. */
  onSend: (text?: string) => void;
  /**
   * Dims and disables the send button; the field stays editable meanwhile.
   */
  sending: boolean;
  sendLabel: string;
  sendAccessibilityLabel: string;
  sendAnalytics: AnalyticsId;
  placeholder: string;
  /** The host has hidden the chat. */
  hidden: boolean;
  hiddenPlaceholder: string;
  emojiIcon: ReactNode;
  emojiAccessibilityLabel: string;
  emojiAnalytics: AnalyticsId;
  /**
   * Out of reach while the chat is hidden, as the button is disabled then.
   */
  onEmojiPress: () => void;
  /** The emoji panel, under the bar. */
  keyboard: ReactNode;
  /**
   * Separate from `useKeyboardLayout`: this one mounts the emoji panel, the other only sets the
   * bar's height.
   */
  keyboardVisible: boolean;
  actions: ReactNode;
  hideActions?: boolean;
  useKeyboardLayout: boolean;
  /**
   * Space to keep free at the bottom, added to the bar's height and padded off again.
   */
  bottomInset: number;
  /**
   * Puts a blur behind the bar's content. It is the first child and absolutely placed, so the pill
   * and actions are drawn over it, and the bar's `overflow: 'hidden'` clips it to the rounded
   * corners.
   */
  glassSurface?: boolean;
  inputRef?: Ref<TextInputInstance>;
  /**
   * The field's own id is made from it: `composer` gives `composer-input`.
   */
  testID?: string;
}

const HEIGHT = 62;
const KEYBOARD_HEIGHT = 56;

/**
 * The return key passes on the native text, which doesn't depend on `draft` having caught up, and
 * `submitBehavior="submit"` keeps the field focused for the next message. The send button appears
 * once the draft holds more than white space, so three blanks show none.
 */
export function LiveRoomComposerBar(props: LiveRoomComposerBarProps) {
  const { draft, hidden, sending, glassSurface = false, hideActions = false } = props;
  // With an inset of 34 the bar is 62 + 34 = 96 high, of which 34 are padding, leaving the row its
  // 62. In the keyboard layout the same inset gives 90 and a row of 56.
  const height = (props.useKeyboardLayout ? KEYBOARD_HEIGHT : HEIGHT) + props.bottomInset;
  return (
    <View testID={props.testID}>
      <View style={[styles.bar, { height, paddingBottom: props.bottomInset }, glassSurface && styles.glass]}>
        {glassSurface && <Blur intensity={30} tint="dark" style={StyleSheet.absoluteFill} />}
        <FieldFrame style={[styles.pill, glassSurface && styles.glassPill]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={props.emojiAccessibilityLabel}
            analytics={props.emojiAnalytics}
            disabled={hidden}
            hitSlop={10}
            onPress={props.onEmojiPress}
            style={[styles.emoji, hidden && styles.faint]}
          >
            {props.emojiIcon}
          </Pressable>
          <SingleLineTextInput
            accessibilityLabel={props.placeholder}
            ref={props.inputRef}
            value={hidden ? '' : draft}
            editable={!hidden}
            placeholder={hidden ? props.hiddenPlaceholder : props.placeholder}
            placeholderTextColor={ROOM_COLORS.soft}
            selection={props.messageSelection}
            onChangeText={(text) => hidden || props.onChangeText(text)}
            onSelectionChange={props.onSelectionChange}
            onFocus={props.onFocus}
            onSubmitEditing={({ nativeEvent }) => props.onSend(nativeEvent.text)}
            returnKeyType="send"
            submitBehavior="submit"
            style={styles.input}
            testID={`${props.testID}-input`}
          />
          {!hidden && draft.trim() !== '' && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={props.sendAccessibilityLabel}
              analytics={props.sendAnalytics}
              disabled={sending}
              hitSlop={8}
              // The emoji keyboard goes with it, and the room's seats come back under the finger.
              onPress={withoutSecondTap(() => props.onSend())}
              style={[styles.send, sending && styles.faint]}
            >
              <Text variant="footnote" weight="medium" style={styles.sendText}>
                {props.sendLabel}
              </Text>
            </Pressable>
          )}
        </FieldFrame>
        {!hideActions && props.actions}
      </View>
      {props.keyboardVisible && props.keyboard}
    </View>
  );
}

/**
 * Later entries in a style array win, so `glass` narrows the bar's gap from 14 to 12. In the
 * input, `minWidth: 0` lets the field shrink when the send button joins it in the pill.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 12 },
  glass: {
    gap: 12,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ROOM_COLORS.glass,
  },
  pill: {
    flex: 1,
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 19,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.glass,
  },
  glassPill: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  emoji: { width: 24, height: 24 },
  input: { flex: 1, minWidth: 0, height: 34, color: PALETTE.white, fontSize: 15 },
  send: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 14, backgroundColor: PALETTE.brandVivid },
  sendText: { color: PALETTE.white },
  faint: { opacity: 0.5 },
});
