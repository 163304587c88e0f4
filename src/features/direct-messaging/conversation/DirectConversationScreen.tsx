/*
 * Draws the page of one conversation: a header that stays in place, and below it either the
 * timeline with its composer or an empty, failed or loading state. The conversation comes from
 * useOpenedConversation and is passed down as a prop. The body gets its chat state and send
 * function from useDirectChat and shares them between the timeline and the composer. Whether the
 * user may write is worked out here, from the conversation's own flags and the takeover state.
 */
import type { DirectConversation } from '@orlavo/shared-types/direct-message';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TakeoverNotice } from '@/features/chat-client/public/takeover-notice';
import { useTranslation } from '@/i18n';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { useUserId } from '@/store/auth.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { shouldShowStrangerNotice } from '../timeline/local-messages';
import { DirectComposer } from './DirectComposer';
import { SafetyAction } from './SafetyAction';
import { MasterTimeline, UserTimeline } from './timelines';
import { useDirectChat } from './use-direct-chat';
import { useOpenedConversation } from './use-opened-conversation';

export function DirectConversationScreen() {
  const { t } = useTranslation('chat');
  const { left, right } = useSafeAreaInsets();
  const userId = useUserId();
  const { conversation, isNamed, error, refetch, retry } = useOpenedConversation();
  const failure = t('directMessaging.errors.loadFailed');

  // The order matters. A conversation in hand is tested first, so an error beside it doesn't take
  // the timeline away; a retry is offered only where a conversation is named but couldn't be
  // fetched.
  function renderBody() {
    // The key joins both ids, so a change of user or conversation mounts a new Body. useDirectChat
    // creates its chat once per mount and would otherwise go on with the old ids and messages.
    if (conversation && userId)
      return <Body key={`${userId} ${conversation.id}`} conversation={conversation} userId={userId} />;
    if (!isNamed) return <Empty title={failure} />;
    if (error) return <LoadFailed analytics="direct-messaging.retry" message={failure} onRetry={retry} />;
    return <Loading />;
  }

  return (
    <AppBackground>
      <View style={[styles.fill, { paddingLeft: left, paddingRight: right }]} testID="direct-message-screen">
        <InsetPageHeader
          title={conversation?.target.name ?? t('directMessaging.title')}
          accessibilityLabel={t('directMessaging.back')}
          backButtonAnalytics="direct-messaging.back"
          onBackPress={() => goBackOr('/notifications')}
          rightSlot={
            conversation && (
              <SafetyAction key={conversation.id} conversation={conversation} refetch={refetch} />
            )
          }
          rightSlotWidth={76}
        />
        {renderBody()}
      </View>
    </AppBackground>
  );
}

function Body({ conversation, userId }: { conversation: DirectConversation; userId: string }) {
  const { t } = useTranslation('chat');
  const { bottom } = useSafeAreaInsets();
  const chat = useDirectChat(conversation, userId);
  const { kind, blockedByMe, blockedByTarget } = conversation;
  // One block flag is enough to close the composer, even while the conversation's canSend is still
  // true.
  const canSend = conversation.canSend && !blockedByMe && !blockedByTarget;
  // The chat is spread last, so its value wins where both objects share a name. A history that is
  // loading or has failed counts as not loaded.
  const isStranger =
    kind === 'direct_user' &&
    shouldShowStrangerNotice({ ...conversation, ...chat, historyLoaded: chat.history === 'loaded' });
  const Timeline = kind === 'direct_user' ? UserTimeline : MasterTimeline;

  // With blocks on both sides the notice names the user's own. A takeover closes the composer too,
  // but leaves canSend alone, so it shows its own notice and not the blocked one.
  return (
    <KeyboardLiftedView coveredHeight={bottom} style={styles.fill}>
      {isStranger && <Notice text={t('directMessaging.strangerNotice')} />}
      <Timeline conversation={conversation} chat={chat} />
      {!canSend && (
        <Notice text={t(blockedByMe ? 'directMessaging.blockedByMe' : 'directMessaging.blocked')} />
      )}
      {chat.isTakenOver && <TakeoverNotice style={styles.takeover} />}
      <DirectComposer canSend={canSend && !chat.isTakenOver} isSending={chat.isSending} onSend={chat.send} />
    </KeyboardLiftedView>
  );
}

const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Text variant="footnote" weight="regular" style={styles.noticeText}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: {
    marginHorizontal: 16,
    marginVertical: 4,
    padding: 10,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  takeover: { marginHorizontal: 16 },
  noticeText: { color: PALETTE.inkMuted, textAlign: 'center' },
});
