/*
 * Offers the host buttons for effects, camera and microphone, and holds the two effect panels that
 * the first two buttons open. The host's own seat is looked up in the seat state on each render,
 * and its device statuses choose the labels and icons of the camera and microphone buttons.
 * Flipping and mirroring go through the device state instead and report a failure as a toast.
 * Switching a device on or off goes through one shared runner, so both of those buttons are
 * disabled together.
 */
import { useState } from 'react';
import { MirrorType } from '@/features/live-kit/devices/device-types';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { AudioEffectPanel } from '@/features/live-kit/effects/AudioEffectPanel';
import { BeautyPanel } from '@/features/live-kit/effects/BeautyPanel';
import { isOn } from '@/features/live-kit/seats/list-seat-actions';
import { useLiveSeatState } from '@/features/live-kit/seats/seat-state';
import { switchOwnDevice } from '@/features/live-kit/seats/switch-device';
import { showToast } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { cameraReverse } from '@/ui/pictures/glyphs/camera-reverse';
import { contrast } from '@/ui/pictures/glyphs/contrast';
import { mic } from '@/ui/pictures/glyphs/mic';
import { micOff } from '@/ui/pictures/glyphs/mic-off';
import { videocamOffOutline } from '@/ui/pictures/glyphs/videocam-off-outline';
import { videocamOutline } from '@/ui/pictures/glyphs/videocam-outline';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { type RoomTool, RoomTools } from '../../screen/RoomTools';

interface HostToolsProps {
  liveID: string;
  ownUserID: string | undefined;
  visible: boolean;
  /** The room is in view, and not being left. */
  isActive: boolean;
  onShare: (() => void) | undefined;
  onClose: () => void;
}

/** What the host of a video room can do about their own picture and voice. */
export function HostTools({ liveID, ownUserID, visible, isActive, onShare, onClose }: HostToolsProps) {
  const { t } = useTranslation('liveKit');
  // One value for both panels, so at most one of them is open. It is kept while isActive is false,
  // and the chosen panel shows again once the room is back in view.
  const [panel, setPanel] = useState<'beauty' | 'audio' | null>(null);
  const closePanel = () => setPanel(null);
  // Until the device state names a camera, the front one is assumed, so mirroring is allowed and a
  // flip asks for the back one.
  const { isFrontCamera = true, localMirrorType, switchCamera, switchMirror } = useDeviceState();
  // While ownUserID is undefined this can match a seat without userInfo, which leaves self
  // undefined just as finding no seat does.
  const seat = useLiveSeatState(liveID).seatList.find(({ userInfo }) => userInfo?.userID === ownUserID);
  const self = seat?.userInfo;
  const hasPicture = isOn(self?.cameraStatus);
  const hasSound = isOn(self?.microphoneStatus);
  const onError = () => showToast(t('toast.operationFailed'));

  function mirror() {
    if (!isFrontCamera) return showToast(t('anchor.frontCameraOnly'));
    // Whatever isn't DISABLE counts as mirrored, an undefined type included. From AUTO a press
    // sets DISABLE, and the next press sets AUTO again.
    const isMirrored = localMirrorType !== MirrorType.DISABLE;
    void switchMirror({ mirrorType: isMirrored ? MirrorType.DISABLE : MirrorType.AUTO, onError });
  }
  // Camera and microphone share this runner on purpose: with one each, a press on the second
  // button could start while the first change is still under way.
  const change = useAsyncSingleFlight((device: 'camera' | 'microphone') =>
    switchOwnDevice(liveID, device, self, isFrontCamera),
  );

  const tools: RoomTool[] = [
    { key: 'beauty', label: t('anchor.beauty'), icon: 'beauty', onPress: () => setPanel('beauty') },
    { key: 'audio', label: t('anchor.audioEffect'), icon: 'sound-effect', onPress: () => setPanel('audio') },
    {
      key: 'flip',
      label: t('anchor.flip'),
      icon: cameraReverse,
      onPress: () => void switchCamera({ isFront: !isFrontCamera, onError }),
    },
    { key: 'mirror', label: t('anchor.mirror'), icon: contrast, onPress: mirror },
    {
      key: 'camera',
      label: t(hasPicture ? 'tools.video' : 'settings.openCamera'),
      accessibilityLabel: t(hasPicture ? 'settings.muteVideo' : 'settings.openCamera'),
      icon: hasPicture ? videocamOutline : videocamOffOutline,
      disabled: change.isRunning,
      onPress: () => void change.run('camera'),
    },
    {
      key: 'microphone',
      label: t(hasSound ? 'liveRoom.mute' : 'liveRoom.unmute'),
      icon: hasSound ? mic : micOff,
      disabled: change.isRunning,
      onPress: () => void change.run('microphone'),
    },
  ];

  return (
    <>
      <RoomTools
        visible={visible && isActive}
        liveID={liveID}
        isHost
        surface="video_live.settings"
        tools={tools}
        onShare={onShare}
        onClose={onClose}
      />
      <BeautyPanel visible={panel === 'beauty' && isActive} liveID={liveID} onClose={closePanel} />
      <AudioEffectPanel visible={panel === 'audio' && isActive} liveID={liveID} onClose={closePanel} />
    </>
  );
}
