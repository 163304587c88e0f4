/*
 * Gives the master page its more menu and the props of its report modal. The menu either opens the
 * modal or blocks or unblocks at once. Both ways end in a server call whose answer goes through
 * adopt, which writes the new interaction state into the cached master and marks the dependent
 * queries stale. The hook holds only the modal's draft; whether the master is blocked comes from
 * the master passed in.
 */
import type { GetMasterDetailResponse, MasterDetail } from '@orlavo/shared-types/master';
import type { SafetyInteractionState, UserMasterReportReason } from '@orlavo/shared-types/safety';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { buildFollowStatusQueryKey } from '@/features/follow/public/follows';
import { isBlockedByMe } from '@/features/master/public/formats';
import {
  AVAILABLE_MASTERS_QUERY_KEY,
  MASTER_DETAIL_QUERY_KEY,
  NEWCOMER_FEATURED_MASTERS_QUERY_KEY,
} from '@/features/master/public/query-keys';
import {
  blockMaster,
  reportMaster,
  resolveAccountBlockLimitMessage,
  unblockMaster,
} from '@/features/safety/public/service';
import { useTranslation } from '@/i18n';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { showActionSheet } from '@/ui/overlays/action-sheet';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import type { MasterReportModalProps } from './MasterReportModal';

const FIRST_REASON: UserMasterReportReason = 'fraud';

/** Reporting, blocking and unblocking: the more menu and what it leads to. */
export function useMasterSafety(master: MasterDetail) {
  const { t } = useTranslation('party');
  const queryClient = useQueryClient();
  const [visible, setVisible] = useState(false);
  const [reason, setReason] = useState(FIRST_REASON);
  const [details, setDetails] = useState('');
  const blocked = isBlockedByMe(master);

  // Brings the cache in line with the server's answer. When the state hasn't changed, as when a
  // report leaves it at 'none', nothing is written or refetched.
  function adopt({ interactionState }: { interactionState: SafetyInteractionState }) {
    if (interactionState === master.interactionState) return;
    const detailKey = [...MASTER_DETAIL_QUERY_KEY, master.id];
    // Chat and call are open in the state 'none' alone; any other state closes both at once,
    // before the refetch returns.
    const isOpen = interactionState === 'none';
    // Without a cached detail the updater returns undefined, and React Query then leaves the cache
    // as it is.
    queryClient.setQueryData<GetMasterDetailResponse>(
      detailKey,
      (cached) =>
        cached && {
          master: { ...cached.master, interactionState, canStartTextChat: isOpen, canStartVoiceCall: isOpen },
        },
    );
    const changed = [
      detailKey,
      AVAILABLE_MASTERS_QUERY_KEY,
      NEWCOMER_FEATURED_MASTERS_QUERY_KEY,
      buildFollowStatusQueryKey(master.userId),
    ];
    // Not awaited, so the success toast doesn't wait for the refetches, and a failed refetch can't
    // turn up as a failed block.
    for (const queryKey of changed) void queryClient.invalidateQueries({ queryKey });
  }

  const blocking = useAsyncSingleFlight(async (shouldBlock: boolean) => {
    try {
      adopt(await (shouldBlock ? blockMaster : unblockMaster)(master.id));
      showSuccessToast(t(shouldBlock ? 'detail.safety.blocked' : 'detail.safety.unblocked'));
    } catch (error) {
      // A block limit gets its own message; for other errors the general one steps in through ??.
      const limit = resolveAccountBlockLimitMessage(error, () => t('detail.safety.blockLimit'));
      showErrorToast(limit ?? t('detail.safety.failed'));
    }
  });

  const report = useAsyncSingleFlight(async () => {
    try {
      adopt(await reportMaster({ masterId: master.id, reasonCode: reason, details }));
    } catch {
      // Leaves before the reset below, so the modal stays open with the reason and details for
      // another try.
      return void showErrorToast(t('detail.safety.failed'));
    }
    // Only a sent report clears the draft. Closing the modal merely hides it, and the draft is
    // there again at the next opening.
    setVisible(false);
    setReason(FIRST_REASON);
    setDetails('');
    showSuccessToast(t('detail.safety.reported'));
  });

  const openMenu = () =>
    showActionSheet({
      cancelLabel: t('detail.safety.cancel'),
      actions: [
        {
          label: t('detail.actions.report'),
          analytics: 'master.master_detail.report',
          onPress: () => setVisible(true),
        },
        {
          label: t(blocked ? 'detail.actions.unblock' : 'detail.actions.block'),
          analytics: blocked ? 'master.master_detail.unblock' : 'master.master_detail.block',
          destructive: !blocked,
          // The label, the analytics name and this argument come from the same value of blocked,
          // so the tap does what the label said even if the state changes while the menu is open.
          onPress: () => void blocking.run(!blocked),
        },
      ],
    });

  const reportModal: MasterReportModalProps = {
    visible,
    reason,
    details,
    isSubmitting: report.isRunning,
    onSelectReason: setReason,
    onChangeDetails: setDetails,
    onSubmit: () => void report.run(),
    onClose: () => setVisible(false),
  };
  return { openMenu, reportModal };
}
