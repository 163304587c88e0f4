/*
 * Draws one line of the room chat. `ChatRow` has the message, names and translation turned into a
 * view model, and `RowContent` lays that out inside a bubble. The bubble's content becomes a
 * button when there is a sender to open, and a message that failed to send is dimmed and gets an
 * alert under its text.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { alertCircle } from '@/ui/pictures/glyphs/alert-circle';
import { Pressable } from '@/ui/press/Pressable';
import { RoomChatBubble, RoomChatLine } from '@/ui/text/RoomChatLine';
import { Text } from '@/ui/text/Text';
import type { VoiceRoomChatMessage } from '../../runtime/room-state';
import {
  createLiveRoomChatMessageViewModel,
  type NameFallback,
  type PartyRoomChatRow,
  type Sender,
} from './chat-row';

export interface ChatSender {
  avatarUrl: string | null;
  name: string;
  userId: string;
}

interface ChatRowProps extends NameFallback {
  message: VoiceRoomChatMessage;
  translation?: string;
  /**
   * Compared by reference in the memo, so a fresh object each time makes the row render again.
   */
  known?: Sender;
  onSenderPress?: (sender: ChatSender) => void;
}

const FAILED_ROSE = '#FFB0BE';

/**
 * `memo` compares props shallowly: a changed message has to arrive as a new object, and
 * `onSenderPress` should keep its identity between renders.
 */
export const ChatRow = memo((props: ChatRowProps) => {
  const { message, translation, known, onSenderPress, selfName, guestName } = props;
  const row = createLiveRoomChatMessageViewModel(message, { selfName, guestName }, translation, known);
  // A press needs a name, a user id and a handler. If one is missing, as with a sender without an
  // id, the same content stands there without a button.
  const { avatarUrl, senderName, senderUserId } = row;
  const content = <RowContent {...row} />;
  return (
    <RoomChatBubble style={[row.variant !== 'message' && styles.notice, row.failed && styles.failed]}>
      {senderName && senderUserId && onSenderPress ? (
        <Pressable
          accessibilityRole="button"
          analytics="party.live_room.open_comment_user_profile"
          onPress={() => onSenderPress({ avatarUrl, name: senderName, userId: senderUserId })}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
    </RoomChatBubble>
  );
});

/**
 * A system line gets no sender at all, while another line without a name gets an empty one and
 * keeps its avatar.
 */
function RowContent({ variant, avatarUrl, senderName, text, translationText, failed }: PartyRoomChatRow) {
  const { t } = useTranslation('party');
  return (
    <>
      <RoomChatLine
        text={text}
        sender={variant === 'system' ? undefined : { name: senderName ?? '', avatarUrl }}
      />
      {translationText && (
        <Text variant="caption1" style={styles.translation}>
          {translationText}
        </Text>
      )}
      {failed && (
        <View style={styles.failure}>
          <Glyph of={alertCircle} size={12} color={FAILED_ROSE} />
          <Text role="alert" variant="caption2" style={styles.failureText}>
            {t('voiceRoom.chat.notSent')}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { maxWidth: 320 },
  failed: { opacity: 0.75 },
  translation: { marginLeft: 24, color: ROOM_COLORS.soft },
  failure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  failureText: { color: FAILED_ROSE },
});
