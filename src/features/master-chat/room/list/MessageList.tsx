/*
 * Shows the room's messages as rows, with a footer for the state of the connection and a menu for
 * a held message. The rows are built anew when the messages change, and on the way to the screen
 * each gets what it can't know itself: the card's status, the translation and the highlight. A
 * long press in a row puts its message and frame into the menu state, which both lights up that
 * row and places the menu.
 */
import { router } from 'expo-router';
import { type Ref, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPaidMasterChatClient } from '@/features/chat-client/public/client';
import { TakeoverNotice } from '@/features/chat-client/public/takeover-notice';
import { useMessageTranslations } from '@/features/message-translation/public/translate';
import { useTranslation } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { TranscriptList, type TranscriptListHandle } from '@/ui/lists/TranscriptList';
import { PALETTE } from '@/ui/look/colors';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Loading } from '@/ui/states/Loading';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { getConsultationStatus } from '../progress';
import type { MasterChatRoomMessage } from '../state/room-message';
import { MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR } from '../state/room-state';
import type { MasterChatRoom } from '../state/use-master-chat-room';
import { MessageMenu } from './MessageMenu';
import { type ChartRoute, MessageRow } from './MessageRow';
import type { OpenMenu } from './menu-place';
import { buildRows } from './rows';

interface MessageListProps {
  /**
   * Handed on to the transcript list, so the parent holds that list's handle.
   */
  ref: Ref<TranscriptListHandle>;
  room: MasterChatRoom;
  /**
   * Asked at the moment of the press, and a false answer leaves the chart unopened.
   */
  isAllowed: () => boolean;
  onReport: (message: MasterChatRoomMessage) => void;
}

export function MessageList({ ref, room, isAllowed, onReport }: MessageListProps) {
  const { messages, session, consultationState } = room;
  const rows = useMemo(() => buildRows(messages), [messages]);
  // Until the consultation's state is there, the latest card says that a reply is awaited.
  const status = consultationState ? getConsultationStatus(consultationState) : 'waiting_reply';
  const [menu, setMenu] = useState<OpenMenu | null>(null);

  // Only the peer's messages go in for translation. The memo keeps their array the same until the
  // messages change, though this component also renders for the menu.
  const translationOf = useMessageTranslations({
    key: room.peerUserId,
    messages: useMemo(() => messages.filter(({ sender }) => sender === 'peer'), [messages]),
    async execute({ id, text }, targetLanguageCode) {
      const userId = getUserId();
      // The client is made for a user and a session. If either is missing, the translation fails
      // here, before any request.
      if (!userId || !session) throw new Error('MASTER_CHAT_ROOM_UNAVAILABLE');
      const request = { messageId: id, text, targetLanguageCode };
      return (await getPaidMasterChatClient(userId, session).translateTextMessage(request)).translatedText;
    },
  });

  const navigateOnce = useNavigationSingleFlight();
  // Stays the same function while its two inputs do, so the memoized rows needn't render again for
  // it. The single flight keeps a quick second press from pushing the chart twice.
  const openChart = useCallback(
    (route: ChartRoute) => isAllowed() && navigateOnce(() => router.push(route)),
    [isAllowed, navigateOnce],
  );

  return (
    <>
      <TranscriptList
        ref={ref}
        items={rows}
        renderItem={({ id, isLatestCard, ...row }) => (
          <MessageRow
            {...row}
            cardStatus={isLatestCard ? status : null}
            counterpart={room.counterpart}
            translation={translationOf(row.message)}
            isHighlighted={menu?.message.id === id}
            onMenu={setMenu}
            onChart={room.side === 'master' ? openChart : null}
          />
        )}
        footer={<Footer room={room} />}
        style={styles.list}
        testID="master-chat-messages"
      />
      <MessageMenu menu={menu} onClose={() => setMenu(null)} onReport={onReport} />
    </>
  );
}

/** What stands in the way of the talk, or that it hasn't begun. */
function Footer({ room }: { room: MasterChatRoom }) {
  const { t } = useTranslation('party');
  const { errorMessage } = room;
  // The order of the checks is their rank: a takeover hides an error, and an error or a failed
  // history hides the connecting and empty texts.
  if (room.isTakenOver) return <TakeoverNotice style={styles.failure} />;
  if (errorMessage || room.hasHistoryFailed) {
    const needsProfile = errorMessage === MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR;
    // An error outranks a failed history, and the missing profile has words of its own. The title
    // above them appears only with an error, while the retry is offered in all three cases.
    const body = errorMessage ? (needsProfile ? 'profileRequired' : 'errorBody') : 'historyFailed';
    return (
      <View style={styles.failure}>
        {errorMessage && (
          <Text role="alert" variant="subhead" weight="medium" style={styles.title}>
            {t('detail.textChat.errorTitle')}
          </Text>
        )}
        <Text role="alert" variant="footnote" style={styles.words}>
          {t(`detail.textChat.${body}`)}
        </Text>
        <StateAction
          compact
          analytics="master-chat.master_chat.retry_connection"
          label={t('detail.textChat.retry')}
          onPress={room.retryConnection}
        />
      </View>
    );
  }
  const isEmpty = room.messages.length === 0;
  // An empty room says at once that it is connecting. With messages there, it waits until loading
  // is over: three messages while isLoading is true give false, and only the small gap at the end
  // is drawn.
  const isConnecting = room.connectionState === 'connecting' && (isEmpty || !room.isLoading);
  // A talk that has messages needs no words here, and neither does an empty one in which the
  // counterpart is already typing.
  if (!isConnecting && (!isEmpty || room.isCounterpartTyping)) return <View style={styles.end} />;
  if (isConnecting && isEmpty)
    return <Loading compact message={t('detail.textChat.connecting')} style={styles.alone} />;
  // Two cases are left: connecting below existing messages, with little padding, or an empty room
  // that isn't connecting, where the text stands alone with much more.
  return (
    <Text variant="footnote" style={[styles.words, isEmpty ? styles.alone : styles.below]}>
      {t(isConnecting ? 'detail.textChat.connecting' : 'detail.textChat.emptyBody')}
    </Text>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  end: { height: 8 },
  failure: {
    alignItems: 'center',
    gap: 8,
    margin: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: PALETTE.white,
  },
  title: { color: PALETTE.ink, textAlign: 'center' },
  words: { color: PALETTE.inkMuted, textAlign: 'center' },
  alone: { paddingHorizontal: 32, paddingVertical: 96 },
  below: { padding: 8 },
});
