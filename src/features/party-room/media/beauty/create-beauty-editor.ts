import { createStore } from 'zustand/vanilla';
import {
  activateVideoRoomBeautyControl,
  setVideoRoomBeautyGroupEnabled,
  updateVideoRoomBeautyControl,
  VIDEO_ROOM_BEAUTY_CONTROLS_BY_TAB,
} from './beauty-controls';
import type {
  BeautyTab,
  VideoRoomBeautyControlKey,
  VideoRoomBeautyState,
  VideoRoomBeautyUpdate,
} from './beauty-state';

export interface BeautyCallbacks {
  /** Whether the camera shows itself without beauty, or with it again. */
  onCompareChange(isActive: boolean): boolean;
  /** In the middle of a slide. */
  onValueChange(update: VideoRoomBeautyUpdate): void;
  /** False where the change was refused. */
  onSlidingComplete(update: VideoRoomBeautyUpdate): boolean;
}

interface EditorState {
  tab: BeautyTab;
  key: VideoRoomBeautyControlKey;
  /** What is shown. During a slide it runs ahead of what is committed. */
  state: VideoRoomBeautyState;
}

const firstOf = (tab: BeautyTab) => VIDEO_ROOM_BEAUTY_CONTROLS_BY_TAB[tab][0]?.key ?? 'smoothnessLevel';

/** The host's way through the beauty panel. `getCallbacks` gives those of the moment. */
export function createBeautyEditor(getCallbacks: () => BeautyCallbacks, first: VideoRoomBeautyState) {
  const store = createStore<EditorState>(() => ({ tab: 'beauty', key: firstOf('beauty'), state: first }));
  const { getState, setState } = store;
  let committed = first;
  let isSliding = false;
  let isComparing = false;

  function commit(update: VideoRoomBeautyUpdate) {
    setState({ state: update.state });
    const isTaken = getCallbacks().onSlidingComplete(update);
    isSliding = false;
    if (!isTaken) setState({ state: committed });
  }

  function compare(isActive: boolean): boolean {
    if (isActive === isComparing) return true;
    const isShown = getCallbacks().onCompareChange(isActive);
    if (isShown) isComparing = isActive;
    return isShown;
  }

  const slideTo = (value: number): VideoRoomBeautyUpdate => {
    const { key, state } = getState();
    return { changedControl: key, state: updateVideoRoomBeautyControl(state, key, value) };
  };

  return {
    store,
    compare,

    /** The room's own state has changed. A thumb under the finger doesn't jump. */
    follow(state: VideoRoomBeautyState): void {
      committed = state;
      if (!isSliding) setState({ state });
    },

    /** The panel is hidden. Its tab and control stay as they are. */
    rest(): void {
      isSliding = false;
      setState({ state: committed });
      compare(false);
    },

    chooseTab(tab: BeautyTab): void {
      isSliding = false;
      setState({ tab, key: firstOf(tab) });
    },

    chooseControl(key: VideoRoomBeautyControlKey): void {
      isSliding = false;
      const { state } = getState();
      const next = activateVideoRoomBeautyControl(state, key);
      setState({ key });
      if (next !== state) commit({ changedControl: null, state: next });
    },

    switchOff(): void {
      const { tab, state } = getState();
      commit({ changedControl: null, state: setVideoRoomBeautyGroupEnabled(state, tab, false) });
    },

    startSlide(): void {
      isSliding = true;
    },

    slide(value: number): void {
      isSliding = true;
      const update = slideTo(value);
      setState({ state: update.state });
      getCallbacks().onValueChange(update);
    },

    finishSlide: (value: number): void => commit(slideTo(value)),
  };
}
