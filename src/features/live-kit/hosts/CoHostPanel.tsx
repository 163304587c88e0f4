/*
 * Lists the connected hosts, to mute or leave them, and the live rooms whose hosts can be invited.
 * The co-host state says who is connected or invited, `useCandidates` supplies the rooms, and
 * presses go to the invitation functions. The guests' state matters as well: waiting applicants
 * block an invitation, and a pending invitation turns applicants away. Local state covers just the
 * open dialog and the calls that are still running.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { ConfirmDialog } from '../dialogs/ConfirmDialog';
import { useCoGuestState } from '../guests/co-guest-state';
import { PanelButton } from '../panels/PanelButton';
import { PanelScroll } from '../panels/PanelScroll';
import { PanelTitle } from '../panels/PanelTitle';
import { PersonRow } from '../panels/PersonRow';
import { useLoginState } from '../session/use-login-state';
import { useCoHostState } from './co-host-state';
import { inviteHost, rejectApplicants, withdrawInvitation } from './host-invitations';
import { type CandidateSource, type HostCandidate, useCandidates } from './use-candidates';
import { useRemoteMute } from './use-remote-mute';
import { useRunning } from './use-running';

/**
 * What is not named here belongs to `CandidateSource` and is passed on to `useCandidates`
 * untouched.
 */
interface CoHostPanelProps extends CandidateSource {
  visible: boolean;
  /** The host's own room. */
  liveID: string;
  /** Parts from the connected hosts. */
  onDisconnect: () => void;
  onClose: () => void;
}

/** Connects the host's room with those of others. It works while it is hidden, so keep it for the whole live. */
export const CoHostPanel = (props: CoHostPanelProps) => <RoomPanel key={props.liveID} {...props} />;

/**
 * Mounted under the room's ID as key, so another room starts with fresh state: no open dialog and
 * no mutes or running withdrawals carried over.
 */
function RoomPanel({ visible, liveID, onDisconnect, onClose, ...source }: CoHostPanelProps) {
  const { t } = useTranslation('liveKit');
  const userID = useLoginState().loginUserInfo?.userID;
  const { connected, invitees } = useCoHostState(liveID);
  const { applicants } = useCoGuestState(liveID);
  // The room's own host is in `connected` too and must not be offered for muting: with `[own,
  // lina]`, `[lina]` is left. Without a logged-in user nobody is filtered out. The memo keeps the
  // same array between renders while its sources stay the same.
  const others = useMemo(() => connected.filter((host) => host.userID !== userID), [connected, userID]);
  const [isDisconnecting, setDisconnecting] = useState(false);
  // A withdrawal asks for this after its native call, when the `visible` it was started with may
  // be out of date. The ref gives the value of the latest render.
  const isShown = useRef(visible);
  isShown.current = visible;

  // Runs for every new list of applicants, not just when the invitation goes out, so a viewer who
  // applies while one is pending is rejected as well.
  useEffect(() => {
    if (invitees.length > 0) rejectApplicants(liveID, applicants);
  }, [liveID, applicants, invitees]);

  const mute = useRemoteMute(others);
  // Keyed by the candidate's room, so one running withdrawal makes its own row busy and leaves the
  // others usable.
  const withdrawals = useRunning();
  const list = useCandidates({ ...source, isShown: visible, connected });

  // The same button invites or withdraws, depending on whether the room is among the invitees. An
  // invitation closes the sheet as soon as it is on its way, without waiting for the other host.
  // If viewers are waiting for a seat, `inviteHost` returns false and the sheet stays open. A
  // withdrawal leaves it open too, so that its row can show the progress.
  function pressCandidate(candidate: HostCandidate, isInvited: boolean) {
    const to = candidate.liveID;
    if (isInvited) void withdrawals.run(to, () => withdrawInvitation(liveID, to, () => isShown.current));
    else if (inviteHost(liveID, to, applicants.length > 0)) onClose();
  }

  // Closes the dialog first. Ending the connection is up to the caller; the rows go when the store
  // reports the hosts gone.
  function disconnect() {
    setDisconnecting(false);
    onDisconnect();
  }

  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <PanelTitle
        action={
          others.length > 0 && (
            <PanelButton
              label={t('coHost.disconnect')}
              analytics="live_kit.hosts.disconnect"
              onPress={() => setDisconnecting(true)}
            />
          )
        }
      >
        {t('coHost.invite')}
      </PanelTitle>
      <PanelScroll onNearEnd={list.loadMore}>
        {others.length > 0 && <Section title={t('coHost.connected')} />}
        {others.map((host) => (
          <PersonRow
            key={host.userID}
            userID={host.userID}
            name={host.userName}
            avatarURL={host.avatarURL}
            showsId
          >
            <PanelButton
              label={t(mute.muted.has(host.userID) ? 'coHost.unmuteRemoteAudio' : 'coHost.muteRemoteAudio')}
              analytics="live_kit.hosts.mute"
              disabled={mute.running.has(host.userID)}
              onPress={() => void mute.toggle(host.userID)}
            />
          </PersonRow>
        ))}
        <Section title={t('coHost.onlineAnchors')} isRefreshing={list.isLoading} onRefresh={list.refresh} />
        {list.candidates.length === 0 && <NoCandidates {...list} />}
        {list.candidates.map((candidate) => (
          <Candidate
            key={candidate.liveID}
            candidate={candidate}
            isInvited={invitees.some((invitee) => invitee.liveID === candidate.liveID)}
            isWithdrawing={withdrawals.running.has(candidate.liveID)}
            onPress={pressCandidate}
          />
        ))}
        {list.isLoadingMore && <Loading compact message={t('liveList.loading')} />}
      </PanelScroll>
      <ConfirmDialog
        visible={isDisconnecting}
        message={t('coHost.disconnectConfirm')}
        confirmText={t('coHost.disconnect')}
        onConfirm={disconnect}
        onCancel={() => setDisconnecting(false)}
      />
    </BottomSheet>
  );
}

interface CandidateProps {
  candidate: HostCandidate;
  isInvited: boolean;
  isWithdrawing: boolean;
  onPress: (candidate: HostCandidate, isInvited: boolean) => void;
}

function Candidate({ candidate, isInvited, isWithdrawing, onPress }: CandidateProps) {
  const { t } = useTranslation('liveKit');
  // A candidate without a known owner still gets a row and can be invited, since an invitation
  // needs the room's ID alone.
  const { userID, userName, avatarURL } = candidate.liveOwner ?? {};
  // Withdrawing has to be asked first: the invitation is normally still listed during the
  // withdrawal, so `isInvited` would win and hide the progress.
  const label = isWithdrawing ? 'cancellingInvite' : isInvited ? 'cancelInvite' : 'inviteHost';
  return (
    <PersonRow userID={userID} name={userName} avatarURL={avatarURL} showsId>
      <PanelButton
        label={t(`coHost.${label}`)}
        isMain={!isInvited}
        analytics="live_kit.hosts.invite"
        tapGroup={`live_kit.hosts.${candidate.liveID}`}
        disabled={isWithdrawing}
        isBusy={isWithdrawing}
        onPress={() => onPress(candidate, isInvited)}
      />
    </PersonRow>
  );
}

/**
 * Shown while there are no candidates, and takes the whole result of `useCandidates`. Loading
 * comes before the error, so a retry shows the spinner even if the last error is still set. "No
 * rooms" appears when neither applies.
 */
function NoCandidates({ isLoading, error, refresh }: ReturnType<typeof useCandidates>) {
  const { t } = useTranslation('liveKit');
  if (isLoading) return <Loading compact />;
  if (error) return <LoadFailed compact error={error} analytics="live_kit.hosts.retry" onRetry={refresh} />;
  return <Empty compact title={t('liveList.noLiveRooms')} />;
}

/**
 * Without `onRefresh` the heading has no button, as above the connected hosts. While
 * `isRefreshing` is true the button is dimmed and disabled, so a second press cannot start another
 * load.
 */
interface SectionProps {
  title: string;
  isRefreshing?: boolean;
  onRefresh?: () => unknown;
}

/** Its button refreshes what stands below: to pull the list down would close the sheet. */
function Section({ title, isRefreshing = false, onRefresh }: SectionProps) {
  const { t } = useTranslation('common');
  return (
    <View style={styles.section}>
      <Text variant="footnote" weight="medium" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {onRefresh && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('states.refresh')}
          accessibilityState={{ busy: isRefreshing }}
          analytics="live_kit.hosts.refresh"
          disabled={isRefreshing}
          hitSlop={14}
          onPress={onRefresh}
          style={isRefreshing && styles.refreshing}
        >
          <Glyph of={refresh} size={18} color={DARK_SHEET.accent} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: DARK_SHEET.soft },
  refreshing: { opacity: 0.4 },
});
