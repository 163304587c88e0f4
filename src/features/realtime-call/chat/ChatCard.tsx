/*
 * Shows the text chat of a call: the transcript, a retry row when the connection has failed, and a
 * full-size view of a tapped picture. Messages come from the chat object, and translations are
 * looked up per message through useTranslations. The rows report a tapped picture through a
 * callback, and the state held here opens the viewer.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMessageTranslations } from '@/features/message-translation/public/translate';
import { useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { TranscriptList } from '@/ui/lists/TranscriptList';
import { ModalLayer } from '@/ui/overlays/Portal';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { CALL_COLORS, roomStyles } from '../room/look';
import { ChatRow, ChatRowFrame, type ChatSender } from './ChatRow';
import type { RealtimeCallChat } from './use-realtime-call-chat';

/**
 * The address doubles as the open state: null hides the layer. The whole area is one button, so a
 * tap on the picture closes it too.
 */
function ImageViewer({ address, onClose }: { address: string | null; onClose: () => void }) {
  const { t } = useTranslation('realtimeCall');
  return (
    <ModalLayer visible={address !== null} onRequestClose={onClose}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('room.imagePreviewDismissA11y')}
        activeOpacity={1}
        analytics="realtime-call.realtime_call_room.close_chat_image_preview"
        onPress={onClose}
        style={styles.viewer}
      >
        {address && <RemotePicture url={address} fit="contain" style={styles.fills} />}
      </Pressable>
    </ModalLayer>
  );
}

/**
 * Offers the retry beside the error and leaves the messages already in the list in place.
 */
function ChatFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('party');
  return (
    <View style={[roomStyles.row, styles.failureRow]}>
      <Text role="alert" variant="caption1" style={[roomStyles.shrinks, styles.failure]}>
        {t('detail.textChat.errorTitle')}
      </Text>
      <Pressable
        accessibilityRole="button"
        analytics="realtime-call.realtime_call_room.retry_chat"
        hitSlop={14}
        onPress={onRetry}
      >
        <Text variant="caption1" weight="semiBold" style={roomStyles.text}>
          {t('detail.textChat.retry')}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * Only text messages of the other side are handed over for translation. Pictures and the user's
 * own words are left out.
 */
function useTranslations(
  { messages, connectionState, translateMessage }: RealtimeCallChat,
  sessionId: string | null,
) {
  const isConnected = connectionState === 'connected';
  // While the chat isn't connected the list is empty, because translateMessage belongs to the chat
  // and is meant to run over a working connection. The memo keeps the same array until the
  // messages or the connection change.
  const foreign = useMemo(
    () => messages.filter(({ isLocal, type }) => isConnected && !isLocal && type === 'text'),
    [messages, isConnected],
  );
  return useMessageTranslations({
    key: sessionId,
    messages: foreign,
    // Maps the message to the request that the chat expects, where its id is called messageId.
    execute: ({ id, text }, targetLanguageCode) =>
      translateMessage({ messageId: id, targetLanguageCode, text }),
  });
}

interface ChatCardProps {
  chat: RealtimeCallChat;
  sessionId: string | null;
  counterpart: ChatSender;
}

export function ChatCard({ chat, sessionId, counterpart }: ChatCardProps) {
  const translationOf = useTranslations(chat, sessionId);
  const { t } = useTranslation('realtimeCall');
  const avatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl);
  // The setter is passed to the rows directly. React keeps its identity, so it doesn't make the
  // memoized rows render again.
  const [openedImage, setOpenedImage] = useState<string | null>(null);
  // A new object on each render, but it is spread into the rows as plain strings, so their memo
  // comparison still holds.
  const self = { name: t('chat.participantYou'), avatarUrl };

  // Drawn in the frame of a normal row under the counterpart's name, so it looks like a first
  // message. The header shows it only while there are no messages.
  const placeholder = (
    <ChatRowFrame {...counterpart}>
      <Text variant="footnote" weight="medium" style={roomStyles.text}>
        {t('room.chatPlaceholderTitle')}
      </Text>
      <Text variant="caption1" style={roomStyles.softText}>
        {t('room.chatPlaceholderBody')}
      </Text>
    </ChatRowFrame>
  );

  return (
    <View style={[roomStyles.card, styles.card]} testID="realtime-call-room-chat">
      <TranscriptList
        items={chat.messages}
        header={<View style={styles.top}>{chat.messages.length === 0 && placeholder}</View>}
        footer={<View style={styles.bottom} />}
        renderItem={(message) => (
          <ChatRow
            {...(message.isLocal ? self : counterpart)}
            message={message}
            translation={translationOf(message)}
            onOpenImage={setOpenedImage}
          />
        )}
        style={styles.fills}
      />
      {chat.connectionState === 'error' && <ChatFailure onRetry={chat.retry} />}
      <ImageViewer address={openedImage} onClose={() => setOpenedImage(null)} />
    </View>
  );
}

/**
 * The card asks for a height of 184 and gives way down to 56 when the room is short of space. Its
 * own vertical padding is zero, and the list's header and footer supply the spacing, which scrolls
 * with the messages.
 */
const styles = StyleSheet.create({
  card: { flexBasis: 184, flexShrink: 1, minHeight: 56, paddingVertical: 0, overflow: 'hidden' },
  // The list fades out at its edges.
  top: { paddingTop: 12 },
  bottom: { height: 8 },
  failureRow: { paddingBottom: 8 },
  fills: { flex: 1 },
  failure: { color: CALL_COLORS.alarm },
  viewer: { flex: 1, padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.88)' },
});
