/*
 * Puts together the overlays by which a host brings people on the stage: the applicants' bubble,
 * the panels for guests and hosts, the sheet for parting and the question about an incoming
 * invitation. The parent owns which panel is open, while applicants and connections come from the
 * live-kit hooks. The host panel and the sheet part through the same function, which ends the
 * battle before it leaves the connection. While another host is connected, an effect hands the
 * applicants over for rejection.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { ActionSheet } from '@/features/live-kit/dialogs/ActionSheet';
import { useLiveUserLabel } from '@/features/live-kit/display-names';
import { CoGuestPanel } from '@/features/live-kit/guests/CoGuestPanel';
import { useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { CoHostPanel } from '@/features/live-kit/hosts/CoHostPanel';
import { useCoHostState } from '@/features/live-kit/hosts/co-host-state';
import { showToast } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import type { BattleControl } from '../../battle/create-battle-control';
import type { LivePageBusiness } from '../live-page-business';
import { ApplicantsBubble } from './ApplicantsBubble';
import { ApplicationRejections } from './application-rejections';
import type { useHostInvitations } from './use-host-invitations';

/**
 * The constant list is also the source of the type below, so a new panel is added here alone.
 */
export const HOST_LINKS_PANELS = ['hosts', 'guests', 'unlink'] as const;

export type HostLinksPanel = (typeof HOST_LINKS_PANELS)[number];

/**
 * The inviter and the invitations are what the hook returns, so its result can be spread into the
 * props.
 */
interface HostLinksProps extends ReturnType<typeof useHostInvitations> {
  liveID: string;
  ownUserID: string | undefined;
  /**
   * May be absent, and then the query never loads.
   */
  candidates: LivePageBusiness['coHostCandidates'];
  /** In view, and not being left. */
  isActive: boolean;
  endBattle: BattleControl['endBattle'];
  /**
   * One value for all three panels, so two of them can't be open together.
   */
  open: HostLinksPanel | null;
  onOpen: (panel: HostLinksPanel) => void;
  onClose: () => void;
}

/** The people whom a host brings on the stage: viewers who ask for a seat, and other hosts. */
export function HostLinks(props: HostLinksProps) {
  const { liveID, ownUserID, candidates, isActive, open, onOpen, onClose, inviter, invitations, endBattle } =
    props;
  const { t } = useTranslation('liveKit');
  // A hook has to run on every render, so it is called without an inviter too; the name is used
  // only when there is one.
  const inviterName = useLiveUserLabel({ userID: inviter?.userID, name: inviter?.userName });
  const { applicants } = useCoGuestState(liveID);
  const { connected, exitHostConnection } = useCoHostState(liveID);
  const isLinked = connected.some(({ userID }) => userID !== ownUserID);
  useRefusedApplicants(liveID, isLinked);

  // Loads only while the host panel is open, and being stale at once, it loads again at each
  // opening. The key in reserve is there because a query needs one even when nothing can be
  // loaded. Without retries an error reaches the panel right away.
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: candidates?.queryKey ?? ['live-streaming', 'cohost-candidates'],
    queryFn: candidates && open === 'hosts' ? candidates.load : skipToken,
    staleTime: 0,
    retry: false,
  });

  // Closes the panel first, so that it doesn't stay up during the waits. If the battle can't be
  // ended, the connection is left as it is.
  const unlink = useAsyncSingleFlight(async () => {
    onClose();
    // Whoever parts from the other hosts leaves no battle behind.
    if (!(await endBattle())) return;
    await exitHostConnection({
      liveID,
      // Asked once more, as the battle's state can change while the exit is under way. Nothing
      // here waits for the answer.
      onSuccess: () => void endBattle('quiet'),
      onError: () => showToast(t('toast.operationFailed'), 3000),
    });
  });

  // Each overlay also needs isActive, so all of them hide when the page is left, even if open
  // still names a panel. The bubble gives way to any panel, to an invitation and to a connection
  // with other hosts. The refresh asks for errors to be thrown, because refetch otherwise resolves
  // even when loading failed and the panel couldn't tell.
  return (
    <>
      {isActive && !isLinked && !inviter && open === null && applicants.length > 0 && (
        <ApplicantsBubble applicants={applicants} onPress={() => onOpen('guests')} />
      )}
      <CoGuestPanel visible={isActive && open === 'guests'} liveID={liveID} onClose={onClose} />
      <CoHostPanel
        visible={isActive && open === 'hosts'}
        liveID={liveID}
        inviteHosts={data ?? []}
        candidatesLoading={isFetching}
        candidatesError={error}
        onRefreshInviteHosts={() => refetch({ throwOnError: true })}
        onDisconnect={() => void unlink.run()}
        onClose={onClose}
      />
      <ActionSheet
        visible={isActive && open === 'unlink'}
        itemList={[t('anchor.disconnectCoHost')]}
        onSelect={() => void unlink.run()}
        onCancel={onClose}
      />
      <ConfirmationModal
        onDark
        visible={isActive && inviter !== null}
        body={inviter ? t('anchor.coHostInvite', { name: inviterName }) : ''}
        cancelLabel={t('anchor.reject')}
        confirmLabel={t('anchor.accept')}
        onCancel={() => void invitations.reject()}
        onConfirm={() => void invitations.accept()}
        analyticsPrefix="tencent_live.co_host_invitation"
        testIDPrefix="tencent-live-co-host-invitation"
      />
    </>
  );
}

/** Guests have no place on the stage while other hosts are there. */
function useRefusedApplicants(liveID: string, mustRefuse: boolean) {
  const { applicants, rejectApplication } = useCoGuestState(liveID);
  // Made once per mount by the initializer. It must outlast renders, because a failed rejection is
  // reported back to the same object later.
  const [rejections] = useState(() => new ApplicationRejections());
  // Runs again when the connection changes and not just the applicants, so people who were already
  // waiting when another host joins are handed over as well.
  useEffect(() => {
    for (const userID of rejections.take(applicants, mustRefuse))
      void rejectApplication({ liveID, userID, onError: () => rejections.failed(userID) });
  }, [liveID, applicants, mustRefuse, rejections, rejectApplication]);
}
