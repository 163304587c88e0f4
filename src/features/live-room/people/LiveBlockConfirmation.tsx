/*
 * Asks for confirmation, blocks the user on the server, then refreshes the follow and profile
 * queries and shows a toast. The target carries the host session in which it was chosen, and this
 * is compared with the present one on each render. Once they differ, the dialog closes and a
 * running block no longer touches the page.
 */
import { useEffect, useRef, useState } from 'react';
import { queryClient } from '@/core/query-client';
import { resolveVoiceRoomManagementErrorFeedback } from '@/features/party-room/public/management';
import { useTranslation } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { liveProfilesKey } from '@/services/live-profiles/live-profiles';
import { useUserId } from '@/store/auth.store';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { blockLiveRoomUser } from '../server/live-room.service';
import type { LiveHostSession } from './LiveInformationPanels';

export interface BlockTarget extends LiveHostSession {
  /** In the app. */
  targetUserId: string;
}

interface LiveBlockConfirmationProps {
  target: BlockTarget;
  /** As it is now. Once it is another, nobody is blocked any more. */
  hostSession: LiveHostSession | undefined;
  onClose: () => void;
}

/** Asks a host before somebody is blocked. After a failure it stays, and confirming again repeats the same block. */
export function LiveBlockConfirmation({ target, hostSession, onClose }: LiveBlockConfirmationProps) {
  const { t } = useTranslation('party');
  const { accountId, roomId, sessionId, targetUserId } = target;
  const userId = useUserId();
  const isCurrent =
    userId === accountId &&
    hostSession?.accountId === accountId &&
    hostSession.roomId === roomId &&
    hostSession.sessionId === sessionId;
  // A running block keeps the values of the render that started it. The ref lets it see the
  // present state after its wait.
  const isWanted = useRef(isCurrent);
  isWanted.current = isCurrent;
  useEffect(() => {
    if (!isCurrent) onClose();
  }, [isCurrent, onClose]);
  // An unmounted dialog must not close anything or show a toast when its answer arrives.
  useEffect(
    () => () => {
      isWanted.current = false;
    },
    [],
  );

  // Made once per mount, so a second try after a failure sends the same key and the server can
  // recognize it.
  const [idempotencyKey] = useState(newUuid);
  const block = useAsyncSingleFlight(async () => {
    // Also keeps hosts from blocking themselves.
    if (!isWanted.current || targetUserId === accountId) return;
    try {
      const { syncStatus } = await blockLiveRoomUser(roomId, { sessionId, targetUserId, idempotencyKey });
      // The server may have blocked the user by now; only the feedback and the refreshes are
      // skipped.
      if (!isWanted.current) return;
      onClose();
      void queryClient.invalidateQueries({ queryKey: ['follow'] });
      void queryClient.invalidateQueries({ queryKey: liveProfilesKey(accountId) });
      // Any status but 'synced' is still a success, told as a block that is pending.
      showSuccessToast(
        t(`voiceRoom.userManagement.success.${syncStatus === 'synced' ? 'blocked' : 'blockPending'}`),
      );
    } catch (error) {
      if (!isWanted.current) return;
      showErrorToast(t(resolveVoiceRoomManagementErrorFeedback(error, 'action').key));
    }
  });

  // Cancelling does nothing while the block is running.
  return (
    <ConfirmationModal
      onDark
      visible={isCurrent}
      destructive
      title={t('voiceRoom.userManagement.confirmations.blockTitle')}
      body={t('voiceRoom.userManagement.confirmations.blockBody')}
      cancelLabel={t('voiceRoom.userManagement.actions.cancel')}
      confirmLabel={t('voiceRoom.userManagement.actions.confirm')}
      disabled={block.isRunning}
      onCancel={() => block.isRunning || onClose()}
      onConfirm={() => void block.run()}
      analyticsPrefix="live.info.block"
      testIDPrefix="tencent-live-block"
    />
  );
}
