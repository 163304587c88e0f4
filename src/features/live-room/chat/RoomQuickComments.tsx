/*
 * Shows a scrolling row of ready phrases and sends the tapped one as an ordinary chat message. The
 * row is remounted for each room, so a send under way in one room doesn't block the next. A
 * separate hook decides whether the row is to be seen, by following the keyboard's way up and
 * down.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { refusalOf } from '@/features/live-kit/chat/message-draft';
import { sendTextMessage, useMaySendMessages } from '@/features/live-kit/chat/use-barrage-state';
import { say } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { useIsKeyboardUp } from '@/platform/keyboard';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Each id is also part of a translation key and a test id, and is reported to analytics. A new one
 * needs its phrase in the translations.
 */
const ROOM_QUICK_COMMENT_IDS = ['arrived', 'watching', 'expand', 'nice', 'later'] as const;

/** What lies above the row moves up by this while it is there. */
export const ROOM_QUICK_COMMENT_ROW_HEIGHT = 38;

interface RoomQuickCommentsProps {
  liveID: string;
  /** False while the viewer is muted. */
  allowSendMessage?: boolean;
}

/** Phrases that a viewer sends with one tap, in the language in which they stand there. */
export const RoomQuickComments = (props: RoomQuickCommentsProps) => (
  <QuickComments key={props.liveID} {...props} />
);

function QuickComments({ liveID, allowSendMessage = true }: RoomQuickCommentsProps) {
  const { t } = useTranslation('liveKit');
  // The hook comes first so that it runs in each render, whatever allowSendMessage says.
  const maySend = useMaySendMessages(liveID) && allowSendMessage;
  // A ref and not state: a second tap may come before the next render, and must already find it
  // set.
  const isSending = useRef(false);
  const isGone = useRef(false);
  useEffect(() => {
    // Set again here because React's strict mode runs the cleanup and then the effect once more on
    // the same refs.
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  async function send(text: string) {
    if (isSending.current) return;
    isSending.current = true;
    await sendTextMessage({
      liveID,
      text,
      onError: (error) => {
        // A refusal that arrives after the viewer has left the room would make no sense there, so
        // it is dropped.
        if (!isGone.current) say(refusalOf(error));
      },
    });
    isSending.current = false;
  }

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
      testID="room-quick-comments"
    >
      {ROOM_QUICK_COMMENT_IDS.map((id) => {
        // Trimmed once, so that what is shown, read aloud and sent is the same text.
        const phrase = t(`barrage.quickComments.${id}`).trim();
        return (
          <Pressable
            key={id}
            accessibilityRole="button"
            accessibilityLabel={phrase}
            analytics={{ name: 'live.room.quick_comment', params: { phrase: id } }}
            tapGroup={`quick-comment-${id}`}
            disabled={!maySend}
            hitSlop={{ top: 4, bottom: 8 }}
            onPress={() => void send(phrase)}
            style={[styles.chip, !maySend && styles.closed]}
            testID={`room-quick-comment-${id}`}
          >
            <Text variant="footnote" style={styles.phrase}>
              {phrase}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/** The row goes with the keyboard, and comes back with it or in another room. */
export function useRoomQuickCommentsVisibility(liveID: string, enabled = true): boolean {
  const isKeyboardUp = useIsKeyboardUp();
  // Tells a keyboard that has just gone down from one that was never up. Without it the row would
  // be hidden from the first render.
  const wasUp = useRef(false);
  // Holds the room and not a mere flag. After the keyboard closes in room a this is 'a' and the
  // row is gone there, while room b shows it at once, without waiting for an effect.
  const [hiddenIn, setHiddenIn] = useState<string | null>(null);
  useEffect(() => {
    // While disabled, the keyboard's rise is forgotten, so its later fall hides nothing. What was
    // already hidden stays so.
    if (!enabled || !liveID) wasUp.current = false;
    else if (isKeyboardUp) {
      wasUp.current = true;
      setHiddenIn(null);
    } else if (wasUp.current) {
      wasUp.current = false;
      setHiddenIn(liveID);
    }
  }, [enabled, liveID, isKeyboardUp]);
  return liveID !== '' && hiddenIn !== liveID;
}

const styles = StyleSheet.create({
  row: { height: ROOM_QUICK_COMMENT_ROW_HEIGHT, flexGrow: 0 },
  content: { gap: 8, paddingHorizontal: 16 },
  chip: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  closed: { opacity: 0.45 },
  phrase: { color: PALETTE.white },
});
