/*
 * Shows the room's transcript, or a short notice in its place while the chat is hidden. Messages
 * go to a list that renders a `ChatRow` for each, with translation and known sender looked up by
 * the callbacks passed in.
 */
import { StyleSheet, View } from 'react-native';
import { FadingTop } from '@/platform/fade';
import { TranscriptList } from '@/ui/lists/TranscriptList';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Text } from '@/ui/text/Text';
import type { VoiceRoomChatMessage } from '../../runtime/room-state';
import { ChatRow, type ChatSender } from './ChatRow';
import type { NameFallback, Sender } from './chat-row';

interface LiveRoomChatPanelProps {
  /** Oldest first. */
  messages: readonly VoiceRoomChatMessage[];
  /**
   * Taken apart into two strings on the way to the rows, so a new object with the same names
   * doesn't defeat their memo.
   */
  fallback: NameFallback;
  /**
   * Asked whenever a row is rendered, so it should be a quick lookup.
   */
  translationOf: (message: VoiceRoomChatMessage) => string | undefined;
  /**
   * Should return the same object for an unchanged sender, since the memoised row compares it by
   * reference.
   */
  senderOf: (message: VoiceRoomChatMessage) => Sender | undefined;
  /** The host has hidden the chat. */
  hidden: boolean;
  hiddenText: string;
  onSenderPress?: (sender: ChatSender) => void;
  /**
   * Handed to the list, which isn't mounted while the chat is hidden.
   */
  onVisibleMessageIdsChange?: (ids: string[]) => void;
  testID?: string;
}

const FADE = 0.18;

/** The newest message stands at the bottom, and older ones fade out towards the top. */
export function LiveRoomChatPanel({
  messages,
  fallback: { selfName, guestName },
  translationOf,
  senderOf,
  hidden,
  hiddenText,
  onSenderPress,
  onVisibleMessageIdsChange,
  testID,
}: LiveRoomChatPanelProps) {
  // Replaces the list instead of covering it, so no message is rendered. The `testID` stays on the
  // outer view in both cases.
  if (hidden) {
    return (
      <View style={styles.panel} testID={testID}>
        <View style={styles.notice}>
          <Text variant="footnote" style={styles.noticeText}>
            {hiddenText}
          </Text>
        </View>
      </View>
    );
  }
  return (
    <FadingTop fadeHeight={FADE} style={styles.panel} testID={testID}>
      <TranscriptList
        items={messages}
        onVisibleIdsChange={onVisibleMessageIdsChange}
        keepsKeyboard
        renderItem={(message) => (
          <ChatRow
            message={message}
            translation={translationOf(message)}
            known={senderOf(message)}
            onSenderPress={onSenderPress}
            selfName={selfName}
            guestName={guestName}
          />
        )}
        style={styles.list}
      />
    </FadingTop>
  );
}

/**
 * With `flexGrow: 0` a short list takes just its own height, and `flex-end` puts it at the bottom.
 * With `flexShrink: 1` a long one is held to the panel's height instead of pushing past it.
 */
const styles = StyleSheet.create({
  // A tap where nobody has written reaches what closes the keyboard.
  panel: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  list: { flexGrow: 0, flexShrink: 1 },
  notice: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: ROOM_COLORS.glass,
  },
  noticeText: { color: PALETTE.white },
});
