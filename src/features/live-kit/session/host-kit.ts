import { deviceStore } from '../devices/device-store';
import { openDevice } from '../devices/open-device';
import { audioEffects } from '../effects/audio-effect-state';
import { beauty } from '../effects/beauty-state';
import { coHostStore, coHosts } from '../hosts/co-host-state';
import { createLive, endLive, joinLive } from '../live-list/live-operations';

/** What a host's room needs of the SDK while no screen helps. */
export const hostKit = {
  createLive,
  joinLive,
  endLive,
  openLocalCamera: openDevice('camera'),
  openLocalMicrophone: openDevice('microphone'),
  isFrontCamera: () => deviceStore.getState().isFrontCamera ?? true,

  /** Of hosts who haven't answered yet. */
  getInvitedRooms: (liveID: string) => coHostStore.getState(liveID).invitees.map((host) => host.liveID),
  cancelHostConnection: coHosts.operations.cancelHostConnection,

  /** Beauty and voice begin anew with the next room. */
  resetEffects() {
    const { setSmoothLevel, setRuddyLevel, setWhitenessLevel } = beauty.operations;
    void setSmoothLevel({ smoothLevel: 0 });
    void setRuddyLevel({ ruddyLevel: 0 });
    void setWhitenessLevel({ whitenessLevel: 0 });
    const voice = audioEffects.operations;
    void voice.setAudioChangerType({ changerType: 'NONE' });
    void voice.setAudioReverbType({ reverbType: 'NONE' });
    void voice.setVoiceEarMonitorEnable({ enable: false });
    void voice.setVoiceEarMonitorVolume({ volume: 100 });
  },
};

export type HostKit = typeof hostKit;
