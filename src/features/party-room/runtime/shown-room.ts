import { create } from 'zustand';
import { selectActiveRoom, useVoiceRoomRuntimeStore, type VoiceRoomRuntimeState } from './room-state';

const PAUSE_MS = 100;

/**
 * The room as its screens show it. In a crowded room the store changes a hundred times a second, and drawing each
 * change would leave no time for whoever writes: what comes quickly after another change is shown together.
 */
export const useShownRoom = create<VoiceRoomRuntimeState>(() => useVoiceRoomRuntimeStore.getState());

let isPausing = false;
let isBehind = false;

function show() {
  isBehind = false;
  isPausing = true;
  setTimeout(() => {
    isPausing = false;
    if (isBehind) show();
  }, PAUSE_MS);
  useShownRoom.setState(useVoiceRoomRuntimeStore.getState(), true);
}

const nameOf = (state: VoiceRoomRuntimeState) => {
  const room = selectActiveRoom(state);
  return room && `${room.roomId} ${room.status}`;
};

useVoiceRoomRuntimeStore.subscribe((state) => {
  // Another room, and the end of this one, wait for nothing.
  if (nameOf(state) !== nameOf(useShownRoom.getState())) useShownRoom.setState(state, true);
  else if (isPausing) isBehind = true;
  else show();
});
