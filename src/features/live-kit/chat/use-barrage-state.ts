/*
 * Keeps each live room's chat messages and writing permission in a store keyed by live ID, and
 * offers the calls that write into the chat. What is pushed for a room passes the field readers of
 * the accessor into the store, and the hooks read it from there. Whether the user may write always
 * joins two sources: the room's own flag in this store and the mute flag of the current live in
 * the live list. The text call checks both when it is made, while the hooks follow them for the
 * screen.
 */
import { useCallback, useMemo, useSyncExternalStore } from 'react';
import { assertSuccessByCode, nativeOperation } from '../calls/operation';
import { type LiveInfo, liveListStore } from '../live-list/live-list-store';
import { useLiveListState } from '../live-list/use-live-list-state';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readList } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';
import { type BarrageMessage, markLocalBarrageTip } from './barrage-message';

interface BarrageState {
  /** Oldest first. */
  messageList: BarrageMessage[];
  allowSendMessage: boolean;
}

/**
 * Compared by identity, not by length: an empty list that arrives as another array counts as told,
 * while this one means that nothing has arrived yet.
 */
const NOT_TOLD: BarrageMessage[] = [];

const barrageStore = new PerLiveStore<BarrageState>('BarrageStore', {
  messageList: NOT_TOLD,
  allowSendMessage: true,
});

/** Whether the room has told what was written so far, be it nothing. */
export const hasToldMessages = ({ messageList }: BarrageState) => messageList !== NOT_TOLD;

/**
 * Speaks only for the live that is current, so another room's ID gives false. With neither a
 * current live nor an ID the two sides match as undefined, but the missing flag still gives false.
 */
const mutesRoom = (currentLive: LiveInfo | null, liveID: string | undefined) =>
  currentLive?.liveID === liveID && currentLive?.isMessageDisable === true;

/**
 * Reads both stores at the moment of the call, so a mute counts even before a component has been
 * drawn with it.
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

export const appendLocalTip = nativeOperation<{ liveID: string; message: BarrageMessage }>(
  'appendLocalTip',
  'Append local tip failed',
  {
    filled: ['liveID', 'message'],
    // Only the message is changed, by its mark as a local tip; the other parameters go through as
    // they are.
    toNative: ({ message, ...params }) => ({ ...params, message: markLocalBarrageTip(message) }),
  },
);

export const sendCustomMessage = nativeOperation<{ liveID: string; businessID: string; data: string }>(
  'sendCustomMessage',
  'Send custom message failed',
  { filled: ['liveID', 'businessID', 'data'] },
);

export const barrage = perLiveAccessor({
  store: barrageStore,
  fields: fieldReaders<BarrageState>({ messageList: readList, allowSendMessage: Boolean }),
  operations: {
    sendTextMessage,
    sendCustomMessage,
    appendLocalTip,
  },
  forRoom: ({ add, removeAll }) => ({ addBarrageListener: add, removeBarrageListener: removeAll }),
  listensWithoutRoom: true,
});

/**
 * Something that follows from the room's chat: whoever reads it is drawn anew only when that changes, and not with
 * every message. The chat itself has to be on the screen.
 */
export function useBarrageValue<Value>(liveID: string, select: (state: BarrageState) => Value): Value {
  // Must stay the same function between renders, since React subscribes anew whenever it gets
  // another one.
  const subscribe = useCallback((listener: () => void) => barrageStore.subscribe(liveID, listener), [liveID]);
  // React compares successive results with Object.is, so select has to return a primitive or a
  // stable reference. One that builds a new object at each call would cause endless redraws.
  return useSyncExternalStore(subscribe, () => select(barrageStore.getState(liveID)));
}

/** Whether the room and its host let the user write. */
export function useMaySendMessages(liveID: string): boolean {
  const { currentLive } = useLiveListState();
  // The hook stands on the left of && so that it runs in each render; on the right it would be
  // skipped whenever the room is muted.
  return useBarrageValue(liveID, mayWrite) && !mutesRoom(currentLive, liveID);
}

const mayWrite = ({ allowSendMessage }: BarrageState) => allowSendMessage;

export function useBarrageState(liveID: string | undefined) {
  const state = usePerLiveAccessor(barrage, liveID);
  const { currentLive } = useLiveListState();
  const allowSendMessage = state.allowSendMessage && !mutesRoom(currentLive, liveID);
  // Puts the joined permission over the store's own flag, and keeps the object's identity until
  // one of the two inputs changes.
  return useMemo(() => ({ ...state, allowSendMessage }), [state, allowSendMessage]);
}
