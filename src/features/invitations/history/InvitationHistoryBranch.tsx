/*
 * Draws one invitation as a row that can unfold into the people that guest invited, to any depth.
 * The branch renders Guests, which renders further branches one level deeper, and each level runs
 * its own paged query. Open state lives in the row itself, so folding a branch unmounts everything
 * below it and forgets which of those rows were open. If the server no longer knows a node, its
 * row folds itself and the invitation data is marked stale.
 */
import type { InvitationHistoryRecord } from '@orlavo/shared-types/invitation';
import { Fragment, memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { queryClient } from '@/core/query-client';
import { useTranslation } from '@/i18n';
import { Pressable } from '@/ui/press/Pressable';
import { isInvitationHistoryNodeNotFoundError } from '../server/invitation.service';
import { invitationKeys, useInvitationChildren } from '../server/invitation-queries';
import {
  BranchRetry,
  BranchStatus,
  InvitationHistoryRowContent,
  InvitationHistorySeparator,
  indentAt,
} from './history-lines';
import { flattenHistoryPages, historyRecordKey } from './history-rows';

interface Place {
  /**
   * 0 for the rows of the main list; Guests gets depth + 1, so a guest's guest stands at 2.
   */
  depth: number;
  locale: string;
}

export const InvitationHistoryBranch = memo(function Branch({
  depth,
  locale,
  displayName,
  invitedAt,
  nodeId = '',
  hasChildren = false,
}: InvitationHistoryRecord & Place) {
  const { t } = useTranslation('profile');
  const [isOpen, setOpen] = useState(false);
  // Without a node id there is nothing to ask the server for, so such a row gets neither arrow nor
  // press area, even if hasChildren is true.
  const isExpandable = hasChildren && nodeId !== '';
  // Derived and not stored: if a refetched record has lost its children, the row folds although
  // isOpen is still true.
  const expanded = isOpen && isExpandable;
  // Hooks must run on every render, so rows without children call this too, with `expanded` false.
  const guests = useInvitationChildren(nodeId, expanded);
  // Waiting for isFetching to end keeps an old not-found error from folding the branch while a new
  // try is under way.
  const isGone = expanded && !guests.isFetching && isInvitationHistoryNodeNotFoundError(guests.error);

  // Runs after the render, and the `!isGone` check below already hides the guests in the meantime.
  // Folding makes isGone false again, so a later press can try anew.
  useEffect(() => {
    if (!isGone) return;
    setOpen(false);
    void queryClient.invalidateQueries({ queryKey: invitationKeys.root });
  }, [isGone]);

  const action = expanded ? 'collapse' : 'expand';
  return (
    <View>
      <View style={indentAt(depth)}>
        <InvitationHistoryRowContent
          displayName={displayName}
          invitedAt={invitedAt}
          locale={locale}
          expanded={expanded}
          showDisclosure={isExpandable}
        />
        {/* Over the row and not around it, so that a screen reader still finds the date. */}
        {isExpandable && (
          <Pressable
            analytics={`profile.invitation_history.${action}_branch`}
            accessibilityRole="button"
            accessibilityLabel={t(`inviteFriends.actions.${action}Branch`, { name: displayName })}
            accessibilityState={{ expanded }}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => setOpen(!expanded)}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      {expanded && !isGone && <Guests query={guests} depth={depth + 1} locale={locale} />}
    </View>
  );
});

/**
 * Before the first page arrives there is only a waiting line or a retry. After that, rows stay in
 * view and later failures add a button below them.
 */
function Guests({ query, depth, locale }: Place & { query: ReturnType<typeof useInvitationChildren> }) {
  const { t } = useTranslation('profile');
  const waiting = <BranchStatus depth={depth} label="..." />;
  const retry = t('inviteFriends.actions.retryBranch');

  if (query.isLoading) return waiting;
  // Failed with no data at all, unlike isRefetchError below, where loaded rows are kept. A failed
  // next page is left to the last button, which changes its label from "load more" to "retry", so
  // two retry buttons do not appear for one failure.
  if (query.isLoadingError) {
    return <BranchRetry depth={depth} label={retry} onPress={() => query.refetch()} />;
  }
  return (
    <>
      {flattenHistoryPages(query.data?.pages).map((record, index) => (
        <Fragment key={historyRecordKey(record, index)}>
          <InvitationHistorySeparator depth={depth} />
          <InvitationHistoryBranch {...record} depth={depth} locale={locale} />
        </Fragment>
      ))}
      {query.isRefetchError && !query.isFetchNextPageError && (
        <BranchRetry depth={depth} label={retry} onPress={() => query.refetch()} />
      )}
      {query.isFetchingNextPage && waiting}
      {query.hasNextPage && !query.isFetchingNextPage && (
        <BranchRetry
          depth={depth}
          label={query.isFetchNextPageError ? retry : t('inviteFriends.actions.loadMore')}
          onPress={() => query.fetchNextPage()}
        />
      )}
    </>
  );
}
