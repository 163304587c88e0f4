/*
 * Puts together the viewer's visit to a room and their possible seat beside the host, and gives
 * the page what it shows of both. The guest is created once and handed to the visit, which
 * activates it after entering and ends it around leaving. Events of the SDK go straight to the
 * guest, while the seat list tells it whether the viewer really sits there. Permissions, devices
 * and toasts are reached through the small functions passed in here.
 */
import { useEffect, useState } from 'react';
import { systemClock } from '@/core/time/clock';
import { callNativeAPI } from '@/features/live-kit/calls/call-native-api';
import { startLocalDeviceInitialization } from '@/features/live-kit/devices/open-guard';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { useCoGuestState } from '@/features/live-kit/guests/co-guest-state';
import { useLiveSeatState } from '@/features/live-kit/seats/seat-state';
import { getLiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { isTaken } from '@/features/live-kit/stream-view/stage-layout';
import { say } from '@/features/live-kit/toasts';
import { appI18n, type LiveTextKey } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { sayFarewell, sayLiveEnded } from '../screen/farewell';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { missingPermissionKey } from '../stay/missing-permission';
import type { AdmittedRoom } from './create-admission';
import { createCoGuest } from './guest/create-co-guest';
import type { GuestMedia } from './guest/guest-phase';
import type { VisitNotice } from './visit/create-room-visit';
import { useRoomVisit } from './visit/use-room-visit';

/** What the host does to the devices of a guest. */
const BY_HOST: Record<string, LiveTextKey> = {
  onLocalCameraOpenedByAdmin: 'audience.cameraUnmuted',
  onLocalCameraClosedByAdmin: 'audience.cameraMuted',
  onLocalMicrophoneOpenedByAdmin: 'audience.micUnmuted',
  onLocalMicrophoneClosedByAdmin: 'audience.micMuted',
};

/**
 * What is left for the last branch is "removed"; a new kind of notice would be told as a removal
 * too unless it gets its own branch.
 */
function tell(notice: VisitNotice) {
  if (notice === 'exitFailed') showErrorToast(appI18n.t('tencentLive:business.exitFailed'));
  else if (notice === 'ended') sayLiveEnded();
  else sayFarewell(appI18n.t('liveKit:audience.kickedOut'));
}

type Devices = Pick<ReturnType<typeof useDeviceState>, 'openLocalCamera' | 'openLocalMicrophone'>;

/**
 * The microphone is part of each opening, the camera only if asked for: without it, openCamera is
 * undefined. Each step gets its own isActive from the guard and passes it on to the device call.
 */
function openDevices(devices: Devices, withCamera: boolean, isCurrent: () => boolean) {
  const onError = () => say('beforeLive.deviceUnavailable');
  return startLocalDeviceInitialization({
    isCurrent,
    openCamera: withCamera
      ? (isActive) => devices.openLocalCamera({ isActive, isFront: true, onError })
      : undefined,
    openMicrophone: (isActive) => devices.openLocalMicrophone({ isActive, onError }),
  });
}

interface ViewerRoomOptions {
  context: BusinessLiveContext;
  room: AdmittedRoom;
  onJoinFailed: () => void;
}

/** The viewer's part in the room: watching it, being its guest, and leaving it. */
export function useViewerRoom({ context, room, onJoinFailed }: ViewerRoomOptions) {
  const { liveID, takesGuests } = room;
  const devices = useDeviceState();

  // The initializer runs on the first render only, so the guest keeps that render's room, context
  // and devices. A change of liveID later would reach the listeners below but not the guest.
  const [guest] = useState(() => {
    // Answers false without asking the system in a room that takes no guests. Otherwise "mic" asks
    // for the voice permissions and anything else for those of video.
    async function permit(media: GuestMedia) {
      if (!takesGuests) return false;
      const isPermitted = await context.requestPermissions(media === 'mic' ? 'voice' : 'video');
      // The system's question can outlast the page, so a refusal is only told if the context is
      // still current.
      if (!isPermitted && context.isCurrent()) showErrorToast(appI18n.t(missingPermissionKey('video')));
      return isPermitted;
    }
    return createCoGuest({
      clock: systemClock,
      liveID,
      call: callNativeAPI,
      openDevices: (withCamera, isWanted) => openDevices(devices, withCamera, isWanted),
      getSession: getLiveSessionSnapshot,
      permit,
      tell: say,
    });
  });
  const { visit, phase } = useRoomVisit({ context, liveID, guest, tell, onJoinFailed });

  const { addCoGuestGuestListener } = useCoGuestState(liveID);
  const { addLiveSeatEventListener, seatList } = useLiveSeatState(liveID);
  useEffect(() => {
    // An event in the first list goes to the guest's method of the same name, so a new entry needs
    // such a method. What the host does to the devices is only said to the viewer here.
    const handles = [
      ...(
        [
          'onGuestApplicationResponded',
          'onGuestApplicationNoResponse',
          'onKickedOffSeat',
          'onHostInvitationReceived',
          'onHostInvitationCancelled',
        ] as const
      ).map((event) => addCoGuestGuestListener(event, guest[event])),
      ...Object.entries(BY_HOST).map(([event, text]) => addLiveSeatEventListener(event, () => say(text))),
    ];
    return () => {
      for (const handle of handles) handle?.remove();
    };
  }, [addCoGuestGuestListener, addLiveSeatEventListener, guest]);

  const ownID = useLoginState().loginUserInfo?.userID;
  // Without the check for undefined, a viewer who isn't logged in would match an empty seat, whose
  // userInfo has no userID either.
  const isSeated = ownID !== undefined && seatList.some(({ userInfo }) => userInfo?.userID === ownID);
  useEffect(() => guest.noticeSeat(isSeated), [guest, isSeated]);

  // The host's own seat counts as taken: one taken seat means alone, two mean there is a guest. An
  // empty list, as before the seats are known, counts as alone too.
  return { phase, exit: visit.exit, guest, ownID, isHostAlone: seatList.filter(isTaken).length < 2 };
}
