/*
 * Holds what the client knows of call invitations in one zustand store: the current invitation in
 * each direction, the payload for the room, the signaling state and the look of the waiting
 * window. Small setter functions write to it, and hooks or getState read from it. A subscription
 * raises a module-level epoch whenever an invitation or the payload is replaced, so that a
 * snapshot asked for earlier can be recognised as out of date. Signing out puts all fields back to
 * their initial values.
 */
import type {
  RealtimeCallCounterpart,
  RealtimeCallInvitation,
  RealtimeCallInvitationWithSession,
} from '@orlavo/shared-types/realtime-call';
import { create } from 'zustand';
import { onSignOut } from '@/store/sign-out-steps';

type SignalingConnectionState = 'disconnected' | 'connecting' | 'connected' | 'error';
type SignalingMode = 'disconnected' | 'active';

export interface WindowPosition {
  x: number;
  y: number;
}

interface InvitationFields {
  activeSignalingUserId: string | null;
  currentIncomingInvitation: RealtimeCallInvitation | null;
  currentOutgoingInvitation: RealtimeCallInvitation | null;
  /** Whom the server named when it took the last outgoing invitation. */
  lastCallee: RealtimeCallCounterpart | null;
  outgoingWaitingPresentation: 'expanded' | 'minimized';
  outgoingWaitingWindowPosition: WindowPosition | null;
  /** What the call room takes over when it opens. */
  roomJoinPayload: RealtimeCallInvitationWithSession | null;
  signalingConnectionState: SignalingConnectionState;
  signalingErrorMessage: string | null;
  signalingMode: SignalingMode;
  /** Also while another page lies over the room. */
  isInRealtimeCallRoom: boolean;
}

/**
 * Kept apart from INITIAL so that the waiting window can be reset without touching the
 * invitations.
 */
const FRESH_WAITING = {
  outgoingWaitingPresentation: 'expanded',
  outgoingWaitingWindowPosition: null,
} as const;

const INITIAL: InvitationFields = {
  ...FRESH_WAITING,
  activeSignalingUserId: null,
  currentIncomingInvitation: null,
  currentOutgoingInvitation: null,
  lastCallee: null,
  roomJoinPayload: null,
  signalingConnectionState: 'disconnected',
  signalingErrorMessage: null,
  signalingMode: 'disconnected',
  isInRealtimeCallRoom: false,
};

/**
 * The fields by which two invitations count as the same. The setters ignore a change in any field
 * that isn't listed, so whatever the screens must follow belongs here.
 */
const COMPARED = [
  'invitationId',
  'callerUserId',
  'calleeUserId',
  'status',
  'createdAt',
  'expiresAt',
  'sessionId',
  'consultationProgram',
  'benefitAttemptId',
  'freeDurationSeconds',
  'masterSubsidyCoins',
] as const;

/**
 * A missing field equals a null one: an invitation without sessionId matches one whose sessionId
 * is null. When either side is null, identity decides, so null equals null but never an
 * invitation.
 */
export const areRealtimeCallInvitationsEqual = (
  a: RealtimeCallInvitation | null,
  b: RealtimeCallInvitation | null,
): boolean => (a && b ? COMPARED.every((field) => (a[field] ?? null) === (b[field] ?? null)) : a === b);

export const useRealtimeCallInvitationStore = create<InvitationFields>(() => INITIAL);

const { getState, setState } = useRealtimeCallInvitationStore;

/** Who is being called, or has just answered. Null after a reload. */
export const useKnownCallee = () =>
  useRealtimeCallInvitationStore(({ currentOutgoingInvitation, lastCallee }) =>
    currentOutgoingInvitation?.calleeUserId === lastCallee?.userId ? lastCallee : null,
  );

/**
 * Lives outside the store, so raising it wakes no subscriber.
 */
let epoch = 0;

/** Rises with every change that is newer than a snapshot under way. */
export const getInvitationEpoch = () => epoch;

useRealtimeCallInvitationStore.subscribe((state, before) => {
  // Compared by identity. An equal invitation doesn't get this far, because its setter has kept
  // the old object, but a new payload object counts even if its contents are the same.
  const isSame =
    state.currentIncomingInvitation === before.currentIncomingInvitation &&
    state.currentOutgoingInvitation === before.currentOutgoingInvitation &&
    state.roomJoinPayload === before.roomJoinPayload;
  if (!isSame) epoch += 1;
});

/**
 * An equal invitation leaves the old object in place, so a repeated message neither rerenders
 * anything nor raises the epoch.
 */
export function setIncomingInvitation(invitation: RealtimeCallInvitation | null) {
  if (!areRealtimeCallInvitationsEqual(getState().currentIncomingInvitation, invitation))
    setState({ currentIncomingInvitation: invitation });
}

export function setOutgoingInvitation(invitation: RealtimeCallInvitation | null) {
  if (!areRealtimeCallInvitationsEqual(getState().currentOutgoingInvitation, invitation))
    setState({ currentOutgoingInvitation: invitation });
}

export const setLastCallee = (lastCallee: RealtimeCallCounterpart | null) => setState({ lastCallee });
export const setRoomJoinPayload = (roomJoinPayload: RealtimeCallInvitationWithSession | null) =>
  setState({ roomJoinPayload });
export const setActiveSignalingUserId = (activeSignalingUserId: string | null) =>
  setState({ activeSignalingUserId });
export const setSignalingConnectionState = (signalingConnectionState: SignalingConnectionState) =>
  setState({ signalingConnectionState });
export const setSignalingErrorMessage = (signalingErrorMessage: string | null) =>
  setState({ signalingErrorMessage });
export const setSignalingMode = (signalingMode: SignalingMode) => setState({ signalingMode });

export const expandOutgoingWaiting = () => setState({ outgoingWaitingPresentation: 'expanded' });
export const minimizeOutgoingWaiting = () => setState({ outgoingWaitingPresentation: 'minimized' });
export const moveOutgoingWaitingWindow = (position: WindowPosition) =>
  setState({ outgoingWaitingWindowPosition: position });
/**
 * setState merges, so the invitations and the signaling fields stay as they are.
 */
export const resetOutgoingWaitingPresentation = () => setState(FRESH_WAITING);

export function resetRealtimeCallInvitationStore() {
  // Raised by hand, because the subscription sees no change when the invitations and the payload
  // were null already. A snapshot asked for before the reset must be out of date even then.
  epoch += 1;
  setState(INITIAL);
}

onSignOut(resetRealtimeCallInvitationStore);

/**
 * Any other status, such as 'expired', means that the call is over. Null gives undefined, which
 * matches neither status.
 */
const isAlive = (invitation: RealtimeCallInvitation | null) =>
  invitation?.status === 'pending' || invitation?.status === 'accepted';

/**
 * One of the four is enough: a payload still kept for the room makes the state busy even when both
 * invitations are null.
 */
const isCallUnderWay = (state: InvitationFields) =>
  state.isInRealtimeCallRoom ||
  state.roomJoinPayload !== null ||
  isAlive(state.currentIncomingInvitation) ||
  isAlive(state.currentOutgoingInvitation);

/** A call is being set up or held: whatever would pop up or sound waits. */
export const isRealtimeCallBusy = (): boolean => isCallUnderWay(getState());

/**
 * The selector returns a boolean, so a component rerenders when the answer flips and not at every
 * change in the store.
 */
export const useRealtimeCallPresentationBusy = (): boolean => useRealtimeCallInvitationStore(isCallUnderWay);
