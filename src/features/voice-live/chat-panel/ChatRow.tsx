/*
 * Draws one line of a room's chat. ChatRow turns the message into a view model, chooses the frame
 * and decides whether the line can be pressed, and RowContent fills it with the avatar, name,
 * text, translation and failure mark. System lines show neither avatar nor name.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { alertCircle } from '@/ui/glyphs/alert-circle';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { ROOM_COLORS } from '../look';
import type { VoiceRoomChatMessage } from '../runtime/room-state';
import { VoiceRoomAvatar } from '../stage/VoiceRoomAvatar';
import { createLiveRoomChatMessageViewModel, type LiveRoomChatRow, type NameFallback } from './chat-row';

export interface ChatSender {
  avatarUrl: string | null;
  name: string;
  userId: string;
}

/**
 * The two fallback names come in through NameFallback and are handed on to the view model.
 */
interface ChatRowProps extends NameFallback {
  message: VoiceRoomChatMessage;
  translation?: string;
  /**
   * Without this the line is drawn as plain content and can't be pressed.
   */
  onSenderPress?: (sender: ChatSender) => void;
}

// Leaves room for the avatar in the first line.
const AVATAR_SPACE = '\u00A0'.repeat(7);
const FAILED_ROSE = '#FFB0BE';

/**
 * memo skips a render only while every prop is identical to the last one. A parent that passes a
 * new onSenderPress function each time makes all its rows render again.
 */
export const ChatRow = memo(({ message, translation, onSenderPress, selfName, guestName }: ChatRowProps) => {
  const row = createLiveRoomChatMessageViewModel(message, { selfName, guestName }, translation);
  const { avatarUrl, senderName, senderUserId } = row;
  // Built ahead of the choice below because the same content goes into the frame with or without
  // the button around it.
  const content = <RowContent {...row} />;
  // The button needs a name, a user id and a handler. Whatever isn't a 'message' is held to the
  // narrower notice width, and a failed message is dimmed.
  return (
    <View style={[styles.row, row.variant !== 'message' && styles.notice, row.failed && styles.failed]}>
      {senderName && senderUserId && onSenderPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={senderName}
          analytics="party.live_room.open_comment_user_profile"
          onPress={() => onSenderPress({ avatarUrl, name: senderName, userId: senderUserId })}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
    </View>
  );
});

/**
 * The avatar is positioned absolutely and takes no space in the layout, so only the no-break
 * spaces before the name keep the first line clear of it. Its size of 20 and the number of those
 * spaces have to change together. The translation is a separate text below and is indented by 24
 * instead, the avatar's width and 4 more.
 */
function RowContent({ variant, avatarUrl, senderName, text, translationText, failed }: LiveRoomChatRow) {
  const { t } = useTranslation('party');
  return (
    <>
      {variant !== 'system' && <VoiceRoomAvatar avatarUrl={avatarUrl} size={20} style={styles.avatar} />}
      <Text variant="footnote" style={variant === 'system' ? styles.system : styles.text}>
        {variant === 'system' ? null : (
          <>
            {AVATAR_SPACE}
            <Text variant="footnote" weight="medium" style={styles.name}>
              {senderName}
            </Text>{' '}
          </>
        )}
        {text}
      </Text>
      {translationText && (
        <Text variant="caption1" style={styles.translation}>
          {translationText}
        </Text>
      )}
      {failed && (
        <View style={styles.failure}>
          <Glyph of={alertCircle} size={12} color={FAILED_ROSE} />
          <Text variant="caption2" style={styles.failureText}>
            {t('voiceRoom.chat.notSent')}
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * A row of the minimum height, 30, has fully round ends because its radius is 15. With flex-start
 * it is only as wide as its content, up to the full width.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 30,
    marginBottom: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 15,
    backgroundColor: ROOM_COLORS.glass,
  },
  notice: { maxWidth: 320 },
  failed: { opacity: 0.75 },
  avatar: { position: 'absolute', left: 0, top: 0 },
  text: { color: PALETTE.white },
  name: { color: ROOM_COLORS.name },
  system: { color: ROOM_COLORS.gold },
  translation: { marginLeft: 24, color: ROOM_COLORS.soft },
  failure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  failureText: { color: FAILED_ROSE },
});
