/*
 * Keeps the host's media mode in a store and carries out changes to it. change() asks the server
 * whether the mode is offered, then asks for permissions, then releases the preview, and sets the
 * mode only when all of that went well and is still wanted. set() writes to this store and to the
 * presentation store together, so the mode should be changed through it alone.
 */
import type {
  LiveRoomBusinessCapabilitiesResponse,
  LiveRoomMediaMode,
} from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
import type { TextKey } from '@/i18n';
import { setBusinessLiveMediaMode } from '../presentation/business-live.store';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { missingPermissionKey } from '../stay/missing-permission';

interface ModeChoicePorts {
  context: Pick<BusinessLiveContext, 'target' | 'requestPermissions'>;
  getCapabilities(): Promise<LiveRoomBusinessCapabilitiesResponse>;
}

interface ModeChoiceState {
  mediaMode: LiveRoomMediaMode;
  isChanging: boolean;
  /** Why the latest change didn't come about. */
  error: TextKey | null;
}

/** Whether the host is seen, or only heard. */
export function createModeChoice({ context, getCapabilities }: ModeChoicePorts) {
  const { target, requestPermissions } = context;
  const store = createStore<ModeChoiceState>(() => ({
    mediaMode: target.mediaMode ?? 'video',
    isChanging: false,
    error: null,
  }));
  const { getState, setState } = store;

  async function isOffered(mode: LiveRoomMediaMode) {
    const { canCreate, mediaModes } = await getCapabilities();
    return canCreate && mediaModes.includes(mode);
  }

  function set(mediaMode: LiveRoomMediaMode) {
    setBusinessLiveMediaMode(target.key, mediaMode);
    setState({ mediaMode });
  }

  async function findObstacle(mode: LiveRoomMediaMode): Promise<TextKey | null> {
    if (!(await isOffered(mode)))
      return mode === 'voice' ? 'tencentVoice:unavailable' : 'tencentLive:unavailable';
    return (await requestPermissions(mode)) ? null : missingPermissionKey(mode);
  }

  return {
    store,
    isOffered,
    set,

    /** Gives up the camera's preview first, if there is one. Answers whether the mode is another now. */
    async change(
      mode: LiveRoomMediaMode,
      isWanted: () => boolean,
      release?: () => Promise<void>,
    ): Promise<boolean> {
      // isChanging also serves as a lock: a second change is refused while one is under way.
      if (mode === getState().mediaMode || getState().isChanging || !isWanted()) return false;
      setState({ isChanging: true, error: null });
      let error: TextKey | null = null;
      try {
        error = await findObstacle(mode);
        // Released only after the checks, so a mode that isn't available leaves the preview as it
        // was.
        if (!error && isWanted()) await release?.();
      } catch {
        error = 'tencentLive:unavailable';
      }
      const isChanged = !error && isWanted();
      if (isChanged) set(mode);
      // isChanging is cleared whatever the outcome, or later changes would be blocked; an error
      // nobody waits for is left out.
      setState({ isChanging: false, error: isWanted() ? error : null });
      return isChanged;
    },
  };
}
