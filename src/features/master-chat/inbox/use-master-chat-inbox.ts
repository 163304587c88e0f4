/*
 * Joins the participant's sessions with the cached previews into inbox items, newest first, and
 * tracks how the refresh of those previews is going. An effect starts that refresh when the user,
 * the access token or the subject key changes, and its results reach the items through the cached
 * inbox, not through the promise. A manual refresh refetches the sessions first and then raises a
 * counter in the subject, which sets off the effect. Marking an item as read clears its cached
 * count before the runtime is called.
 */
import type { MasterChatSessionListItem } from '@orlavo/shared-types/master-chat';
import { useEffect, useState } from 'react';
import { getPaidMasterChatPreviewKey } from '@/features/chat-client/public/conversation-key';
import { updateCachedMasterChatPreview } from '@/features/chat-client/public/inbox-cache';
import {
  markMasterChatConversationAsRead,
  refreshMasterChatPreviews,
} from '@/features/chat-client/public/runtime';
import { useMessagingTakeover } from '@/features/chat-client/public/takeover';
import { useTranslation } from '@/i18n';
import { useAuthStore } from '@/store/auth.store';
import { useFailureText } from '@/ui/states/use-failure-text';
import { useParticipantSessions } from './use-participant-sessions';

export interface InboxItem extends MasterChatSessionListItem {
  previewText: string | null;
  previewTimestamp: number | null;
  unreadCount: number;
}

/**
 * A missing or zero preview time gives way to the session's updatedAt, parsed to milliseconds so
 * that both kinds sort together.
 */
const timeOf = ({ previewTimestamp, session }: InboxItem) =>
  previewTimestamp || Date.parse(session.updatedAt);

/** The previews are the cached inbox's, into which every refresh writes: one that fails takes none away. */
export function useMasterChatInbox() {
  const { t } = useTranslation('masterChat');
  const describe = useFailureText();
  const { appUserId, listed, inbox, sessions } = useParticipantSessions();
  const [previews, setPreviews] = useState<'idle' | 'refreshing' | 'failed'>('idle');
  const [retries, setRetries] = useState(0);
  // A new token ends the refresh that is under way.
  const accessToken = useAuthStore(({ authSession }) => authSession?.accessToken);
  const returns = useMessagingTakeover((state) => state.returns);

  // With server data, a counter sum of 0 and sessions a and b this is "true,0,a,b". The effect
  // compares the string, so a new array with the same ids starts nothing, while an added session,
  // a changed order or the first server answer does.
  const subject = [
    Boolean(listed.data),
    retries + returns,
    ...sessions.map(({ session }) => session.sessionId),
  ].join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same sessions in a new list need no refresh
  useEffect(() => {
    if (!appUserId || sessions.length === 0) return setPreviews('idle');
    // Each run has its own flag, which the cleanup clears. A replaced refresh that settles late
    // therefore can't overwrite the state of the newer one.
    let isLatest = true;
    setPreviews('refreshing');
    refreshMasterChatPreviews({ appUserId, sessions }).then(
      () => isLatest && setPreviews('idle'),
      () => isLatest && setPreviews('failed'),
    );
    return () => {
      isLatest = false;
    };
  }, [appUserId, accessToken, subject]);

  const items = sessions
    .map((item): InboxItem => {
      const preview = inbox?.previews[getPaidMasterChatPreviewKey(item.session)];
      return {
        ...item,
        previewText: preview?.text ?? null,
        previewTimestamp: preview?.timestamp ?? null,
        unreadCount: preview?.unreadCount ?? 0,
      };
    })
    .sort((one, other) => timeOf(other) - timeOf(one));

  async function markItemAsRead(conversationId: string) {
    if (!appUserId) return;
    await updateCachedMasterChatPreview({
      appUserId,
      conversationId,
      // A conversation without a cached preview stays without one; spreading undefined would
      // create a preview that holds nothing but a count.
      update: (preview) => preview && { ...preview, unreadCount: 0 },
    });
    const item = sessions.find(({ session }) => getPaidMasterChatPreviewKey(session) === conversationId);
    await markMasterChatConversationAsRead({ appUserId, conversationId, sessionId: item?.session.sessionId });
  }

  // The rejection of a preview refresh isn't kept, so in that case describe gets whatever
  // listed.error holds, together with the general text.
  const hasFailed = listed.isError || previews === 'failed';
  return {
    items,
    isLoading: listed.isLoading && !inbox?.sessions.length,
    isRefreshing: listed.isRefetching || previews === 'refreshing',
    errorMessage: hasFailed ? describe(listed.error, t('inbox.errorBody')) : null,
    async refresh() {
      await listed.refetch();
      setRetries((count) => count + 1);
    },
    markItemAsRead,
  };
}
