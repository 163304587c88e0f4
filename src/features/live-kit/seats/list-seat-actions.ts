/*
 * Works out the buttons offered for one seat, each as a kind, a text key and an icon. Two facts
 * about the person looking decide which buttons appear, and the seated user's device states decide
 * their wording. The result is plain data: carrying an action out is left to the caller. `isOn` is
 * also what the switching code uses, so a button and its effect agree on what counts as on.
 */
import type { LiveTextKey } from '@/i18n';
import { DeviceStatusCode } from '../devices/device-types';
import type { StaticImageName } from '../images/static-images';
import type { SeatUser } from './seat-state';

export type SeatActionKind = 'microphone' | 'camera' | 'flip' | 'hang-up';

interface SeatAction {
  kind: SeatActionKind;
  label: LiveTextKey;
  icon: StaticImageName;
}

interface Looker {
  /** Of the room. */
  isAnchorMode: boolean;
  /** On their own seat. */
  isSelf: boolean;
}

/**
 * A missing status counts as off, and whatever isn't OFF counts as on.
 */
export const isOn = (status: DeviceStatusCode | undefined) =>
  (status ?? DeviceStatusCode.OFF) !== DeviceStatusCode.OFF;

/** What somebody can do about whoever sits there. */
export function listSeatActions({ isAnchorMode, isSelf }: Looker, user: SeatUser | undefined): SeatAction[] {
  // On an empty seat `user` is undefined, so both devices read as off.
  const hasSound = isOn(user?.microphoneStatus);
  const hasPicture = isOn(user?.cameraStatus);
  const stopVideo = isAnchorMode && !isSelf ? 'settings.disableVideo' : 'settings.muteVideo';
  // Conditions that fail leave `false` in the list. With both flags false that gives three times
  // `false` and then the hang-up entry, so one action remains.
  const actions: (SeatAction | false)[] = [
    (isAnchorMode || isSelf) && {
      kind: 'microphone',
      label: isAnchorMode
        ? `liveRoom.${hasSound ? 'mute' : 'unmute'}`
        : `settings.${hasSound ? 'muteAudio' : 'openAudio'}`,
      icon: hasSound ? 'mute-mic' : 'unmute-mic',
    },
    (isAnchorMode || isSelf) && {
      kind: 'camera',
      label: hasPicture ? stopVideo : 'settings.openCamera',
      icon: hasPicture ? 'end-camera' : 'start-camera',
    },
    isSelf && hasPicture && { kind: 'flip', label: 'liveStreamAction.flipCamera', icon: 'flip' },
    !(isSelf && isAnchorMode) && {
      kind: 'hang-up',
      label: isAnchorMode ? 'coGuest.disconnectCoGuest' : 'coGuest.disconnect',
      icon: 'hangup',
    },
  ];
  // Filtering keeps the order above, which is the order callers get.
  return actions.filter((action) => action !== false);
}
