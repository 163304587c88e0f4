/*
 * Holds the messages of each live room and sends new ones. Whether text may be written depends on
 * two stores: the room's own permission here, and the mute flag of the current live in the live
 * list. The hook merges both into one `allowSendMessage` for display, and sending checks both
 * again.
 */
import { useMemo } from 'react';
import { type LiveInfo, liveListStore } from '../live-list/store';
import { useLiveListState } from '../live-list/use-live-list-state';
import { assertSuccessByCode, nativeOperation } from '../operation';
import { PerLiveStore } from '../per-live-store';
import { fieldReaders, readList } from '../pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../use-per-live-accessor';
import { type BarrageMessage, markLocalBarrageTip } from './message';

export interface BarrageState {
  /** Oldest first. */
  messageList: BarrageMessage[];
  /**
   * In the store this is the room's own permission; the hook's result has the room-wide mute
   * worked in.
   */
  allowSendMessage: boolean;
}

const barrageStore = new PerLiveStore<BarrageState>('BarrageStore', {
  messageList: [],
  allowSendMessage: true,
});

/**
 * The flag counts only when the current live is the room asked about. With no current live the
 * second comparison fails, so the answer is false even for an undefined ID.
 */
const mutesRoom = (currentLive: LiveInfo | null, liveID: string | undefined) =>
  currentLive?.liveID === liveID && currentLive?.isMessageDisable === true;

/**
 * Reads the stores at the moment of sending, so a mute that arrived after the last render still
 * stops the message before any native call.
 */
function assertMayWrite({ liveID }: { liveID: string }) {
  const { currentLive } = liveListStore.getState();
  if (!barrageStore.getState(liveID).allowSendMessage || mutesRoom(currentLive, liveID)) {
    throw new Error('Text messages are disabled in this live room');
  }
}

export const sendTextMessage = nativeOperation<{ liveID: string; text: string }>(
  'sendTextMessage',
  'Send text message failed',
  { filled: ['liveID', 'text'], check: assertMayWrite, assert: assertSuccessByCode },
);

/**
 * Has no check for muting, so a tip can be added in a muted room as well.
 */
export const appendLocalTip = nativeOperation<{ liveID: string; message: BarrageMessage }>(
  'appendLocalTip',
  'Append local tip failed',
  {
    filled: ['liveID', 'message'],
    // The message is marked as a local tip on its way out; the other parameters pass unchanged.
    toNative: ({ message, ...params }) => ({ ...params, message: markLocalBarrageTip(message) }),
  },
);

export const barrage = perLiveAccessor({
  store: barrageStore,
  fields: fieldReaders<BarrageState>({ messageList: readList, allowSendMessage: Boolean }),
  operations: {
    sendTextMessage,
    sendCustomMessage: nativeOperation<{ liveID: string; businessID: string; data: string }>(
      'sendCustomMessage',
      'Send custom message failed',
      { filled: ['liveID', 'businessID', 'data'] },
    ),
    appendLocalTip,
  },
  forRoom: ({ add, removeAll }) => ({ addBarrageListener: add, removeBarrageListener: removeAll }),
  listensWithoutRoom: true,
});

/**
 * Follows both stores, so a change of the room's mute renders anew although the barrage state is
 * the same.
 */
export function useBarrageState(liveID: string | undefined) {
  const state = usePerLiveAccessor(barrage, liveID);
  const { currentLive } = useLiveListState();
  const allowSendMessage = state.allowSendMessage && !mutesRoom(currentLive, liveID);
  // The merged flag comes after the spread, so it replaces the store's own: a stored `true` in a
  // muted room is returned as `false`. The memo keeps the object's identity while neither part
  // changes.
  return useMemo(() => ({ ...state, allowSendMessage }), [state, allowSendMessage]);
}
