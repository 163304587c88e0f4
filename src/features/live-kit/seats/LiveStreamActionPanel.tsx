/*
 * Shows a person on a seat with a tile for each action open to the viewer, and carries the chosen
 * one out. A press is first checked against the barred devices; then it either runs at once, one
 * at a time, or opens a question whose answer does the work. The seat list is followed throughout,
 * so the panel closes by itself when the person leaves their seat.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { useDeviceState } from '../devices/use-device-state';
import { ConfirmDialog } from '../dialogs/ConfirmDialog';
import { useLiveUserLabel } from '../display-names';
import { useCoGuestState } from '../guests/co-guest-state';
import { CoHostStatus, useCoHostState } from '../hosts/co-host-state';
import { Avatar } from '../images/Avatar';
import { StaticImages } from '../images/static-images';
import { PanelTile, PanelTiles } from '../panels/PanelTile';
import type { ActionPanel } from '../stream-view/StreamStage';
import { say, sayFailed } from '../toasts';
import { listSeatActions, type SeatActionKind } from './list-seat-actions';
import { useLiveSeatState } from './seat-state';
import { switchGuestDevice, switchOwnDevice } from './switch-device';
import { useBarredDevices } from './use-barred-devices';

type LiveStreamActionPanelProps = ActionPanel;

/** What can be done about somebody on a seat, or by them. */
export function LiveStreamActionPanel(props: LiveStreamActionPanelProps) {
  const { visible, liveID, userInfo, isAnchorMode, isSelf, onClose } = props;
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  const seats = useLiveSeatState(liveID);
  const devices = useDeviceState();
  const { coHostStatus, exitHostConnection } = useCoHostState(liveID);
  const { disconnect } = useCoGuestState(liveID);
  // Names the question being asked, or null for none. The reset below happens during rendering,
  // and its test of `confirmed` keeps it from repeating.
  const [confirmed, setConfirmed] = useState<'kick-out' | 'disconnect' | null>(null);
  // The next opening may be about somebody else.
  if (!visible && confirmed) setConfirmed(null);

  const userID = userInfo?.userID;
  // Looked up in the current seat list, because `userInfo` is what the opener passed in and can't
  // tell whether the person is still seated.
  const seated = userID
    ? seats.seatList.find((seat) => seat.userInfo?.userID === userID)?.userInfo
    : undefined;
  const barred = useBarredDevices(seats, {
    seated,
    isFollowed: visible,
    isOwnGuestSeat: isSelf && !isAnchorMode,
  });
  const name = useLiveUserLabel({ userID, name: userInfo?.userName });
  const displayId = useLiveUserLabel({ userID, idOnly: true });

  // Requires an open panel and a known person, so that a closed panel, or one opened without a
  // user, doesn't ask to be closed.
  const hasLeft = visible && Boolean(userID) && !seated;
  // Lets the effect call the latest `onClose` without depending on it; a new function on each
  // render would otherwise run the effect again.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (hasLeft) close();
  }, [hasLeft]);

  const report = { onError: sayFailed };

  // Flipping and hanging up are sorted out first, so what remains is switching a device: one's
  // own, or that of the person seated. If somebody else is no longer seated, nothing is switched
  // and the panel just closes.
  const work = useAsyncSingleFlight(async (kind: SeatActionKind) => {
    if (kind === 'flip') await devices.switchCamera({ isFront: !devices.isFrontCamera, ...report });
    else if (kind === 'hang-up') await exitHostConnection({ liveID, ...report });
    else if (isSelf) await switchOwnDevice(liveID, kind, seated, devices.isFrontCamera);
    else if (seated) await switchGuestDevice(liveID, kind, seated, name);
    onClose();
  });

  // The barred check comes first, so a barred tile explains itself and does nothing more. Hanging
  // up then has three cases: a viewer not in anchor mode is asked about disconnecting, an anchor
  // connected to another host leaves that connection without a question, and an anchor otherwise
  // is asked about removing the guest.
  function press(kind: SeatActionKind) {
    if (barred.has(kind))
      say(kind === 'camera' ? 'toast.cameraDisabledByAnchor' : 'toast.micDisabledByAnchor');
    else if (kind !== 'hang-up') void work.run(kind);
    else if (!isAnchorMode) setConfirmed('disconnect');
    else if (coHostStatus === CoHostStatus.CONNECTED) void work.run(kind);
    else if (seated) setConfirmed('kick-out');
  }

  function confirm() {
    // Closes the question, yet `confirmed` keeps its old value for the rest of this call, so the
    // test below still sees the answer.
    setConfirmed(null);
    // Leaving closes the panel when the call resolves, while removing a guest closes it on success
    // only, so after a failure the panel stays open for another try.
    if (confirmed === 'disconnect') void disconnect({ liveID, ...report }).then(onClose);
    else if (seated)
      void seats.kickUserOutOfSeat({ liveID, userID: seated.userID, onSuccess: onClose, ...report });
  }

  // While one action runs, all tiles are disabled and busy. The dialog asks the same question in
  // both cases, and only its button differs. For analytics the hyphen is replaced, so `hang-up` is
  // reported as `hang_up`.
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View style={[styles.panel, { paddingBottom: bottom + 20 }]}>
        <View style={styles.person}>
          <Avatar url={userInfo?.avatarURL} size={56} />
          <View style={styles.names}>
            <Text variant="heading" numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text variant="footnote" numberOfLines={1} style={styles.id}>{`ID: ${displayId}`}</Text>
          </View>
        </View>
        <PanelTiles>
          {listSeatActions({ isAnchorMode, isSelf }, seated).map(({ kind, label, icon }) => (
            <PanelTile
              key={kind}
              label={t(label)}
              icon={<Picture source={StaticImages[icon]} fit="contain" style={styles.icon} />}
              analytics={`live_kit.seat_action.${kind.replace('-', '_')}`}
              discColor={kind === 'hang-up' ? PALETTE.white : PALETTE.brand}
              disabled={work.isRunning}
              isBusy={work.isRunning}
              isBarred={barred.has(kind)}
              onPress={() => press(kind)}
            />
          ))}
        </PanelTiles>
      </View>
      <ConfirmDialog
        visible={confirmed !== null}
        message={t('coGuest.disconnectConfirm')}
        confirmText={t(confirmed === 'kick-out' ? 'coGuest.disconnectCoGuest' : 'coGuest.disconnect')}
        onConfirm={confirm}
        onCancel={() => setConfirmed(null)}
      />
    </BottomSheet>
  );
}

/**
 * The names take the width left by the avatar and may shrink to 0, so a long name is cut off at
 * one line.
 */
const styles = StyleSheet.create({
  panel: { gap: 20, paddingHorizontal: 20 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, minWidth: 0 },
  name: { color: DARK_SHEET.text },
  id: { color: DARK_SHEET.soft },
  icon: { width: 28, height: 28 },
});
