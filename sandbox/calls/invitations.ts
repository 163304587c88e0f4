/*
 * Opens a voice call as a ringing invitation and, once it is answered, lets both people into its
 * media room and chat. ring puts the caller through checkMayRing, files a pending Call in the
 * store and announces it; answer turns that same object to accepted and announces it again. The
 * call's status decides which step is still allowed. Both steps leave a timer behind that isn't
 * cancelled, but looks at the call again when it fires.
 */
import {
  type MasterInteractionBusinessCode,
  mapLocaleToRealtimeCallCaptionLanguage,
  REALTIME_CALL_ACTIVE_INVITATION_MESSAGE,
  REALTIME_CALL_SELF_INVITATION_MESSAGE,
  type RealtimeCallCaptionLanguage,
} from '@orlavo/shared-types/realtime-call';
import { MINUTE_MS } from '../clock';
import { checkHasOwnProfile } from '../consultations/sessions';
import { addToGroup } from '../im/admission';
import { roomHostedBy } from '../live/rooms';
import type { Master } from '../masters/master';
import { newId, personById } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { admit, VOICE } from '../relay/channels';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';
import { ruleOf } from '../wallet/eligibility';
import { walletOf } from '../wallet/ledger';
import {
  type Call,
  calls,
  type FreeStart,
  invitationChanged,
  isInProgress,
  openCallOf,
  type Side,
  sidesOf,
} from './calls';
import { endCall } from './ending';

export const RING_MS = 3 * MINUTE_MS;
/**
 * Counted from the answer, not from the ring: both people must be in the media room by then.
 */
export const JOIN_WITHIN_MS = MINUTE_MS;

const masterOccupied = (code: MasterInteractionBusinessCode) =>
  new Refusal(409, code, 'The master cannot take a call right now.', {
    statusCode: 409,
    businessStatus: 'business_rejected',
    details: { retryable: false },
  });

interface RingOptions {
  /**
   * Goes to the caller's side alone; the callee starts from the language of their own profile.
   */
  captionLanguage?: RealtimeCallCaptionLanguage;
  ringMs?: number;
  free?: FreeStart;
  /** The sandbox plays the caller. */
  isCast?: boolean;
}

/** Why the master's phone can't ring for this person now. */
export function whyUnreachable(store: Store, caller: Person, master: Master): Refusal | undefined {
  const isBlocked = interactionState(store, caller.id, master.userId) !== 'none';
  if (!master.isAvailable || !master.isVoiceCallEnabled || isBlocked)
    return new Refusal(409, 'MASTER_UNAVAILABLE', 'This master cannot be called.');
  // A live host's app lets no call through. Those whom the sandbox plays answer all the same.
  if (roomHostedBy(store, { id: master.userId })?.isCast === false)
    return masterOccupied('MASTER_LIVE_HOST_BUSY');
  const open = openCallOf(store, { id: master.userId });
  // Pending has to be told apart first, since the next line takes whatever else is open for an
  // active call.
  if (open?.status === 'pending') return masterOccupied('MASTER_VOICE_INVITATION_PENDING');
  return open || master.isBusy ? masterOccupied('MASTER_VOICE_CALL_ACTIVE') : undefined;
}

/**
 * Throws the first refusal that applies, so the order settles which one the caller sees: their own
 * open call is named before the master's state, and a lack of coins comes last.
 */
function checkMayRing(store: Store, caller: Person, master: Master, { free, isCast }: RingOptions) {
  if (caller.id === master.userId)
    throw new Refusal(400, 'BAD_REQUEST', REALTIME_CALL_SELF_INVITATION_MESSAGE);
  if (!isCast) checkHasOwnProfile(store, caller);
  if (openCallOf(store, caller)) throw new Refusal(409, 'CONFLICT', REALTIME_CALL_ACTIVE_INVITATION_MESSAGE);
  const refusal = whyUnreachable(store, caller, master);
  if (refusal) throw refusal;
  // One callPrice is enough to ring: at a price of 30, a caller with 30 coins passes and one with
  // 29 is refused. A free call skips this.
  if (!free && walletOf(store, caller).availableCoins < master.callPrice)
    throw new Refusal(409, 'INSUFFICIENT_BALANCE', 'Not enough coins.');
}

function newSide(
  store: Store,
  person: Person,
  rtcUid: number,
  { captionLanguage, isCast = false }: RingOptions = {},
): Side {
  const now = store.clock.iso();
  return {
    person,
    rtcUid,
    isCast,
    captionLanguage: captionLanguage ?? mapLocaleToRealtimeCallCaptionLanguage(person.language),
    joinedAt: now,
    lastSeenAt: now,
    roomEnteredAt: null,
    heardAtMs: 0,
    awaySince: null,
  };
}

export function ring(store: Store, caller: Person, master: Master, options: RingOptions = {}): Call {
  checkMayRing(store, caller, master, options);
  const callee = personById(store, master.userId);
  if (!callee) throw new Error(`The master ${master.id} is nobody`);
  const { ringMs = RING_MS, free } = options;
  // Read once, so that expiresAt lies exactly ringMs after createdAt.
  const now = store.clock.now();
  const call: Call = {
    invitationId: newId(),
    sessionId: newId(),
    orderId: newId(),
    master,
    free,
    caller: newSide(store, caller, 1, options),
    callee: newSide(store, callee, 2),
    status: 'pending',
    createdAt: new Date(now).toISOString(),
    expiresAt: new Date(now + ringMs).toISOString(),
    captions: { enabled: true, hasFailed: false, revision: 0 },
    rule: ruleOf(master, 'VOICE'),
    startedAt: null,
    paidStartedAt: null,
    paidCoins: 0,
    stepEndsAt: null,
    endedAt: null,
    endReason: null,
  };
  store.get(calls).unshift(call);
  // An answer doesn't stop this timer; the status check keeps it from ending a call that is no
  // longer pending.
  store.clock.after(
    ringMs,
    () => call.status === 'pending' && endCall(store, call, 'MASTER_NO_ANSWER_TIMEOUT'),
  );
  invitationChanged.emit(store, call);
  return call;
}

export function checkIsRinging({ status }: Call) {
  if (status !== 'pending')
    throw new Refusal(409, 'INVITATION_NOT_PENDING', 'This invitation is no longer open.');
}

/** Opens the media room and the chat to both. Answering twice is answering once. */
export function answer(store: Store, call: Call, captionLanguage = call.callee.captionLanguage) {
  // Must come before checkIsRinging, which would meet a second answer with a 409, the call being
  // accepted by then.
  if (isInProgress(call)) return;
  checkIsRinging(call);
  Object.assign(call.callee, { captionLanguage, joinedAt: store.clock.iso() });
  call.status = 'accepted';
  call.captions.revision += 1;
  // From here on whyUnreachable turns other callers away.
  call.master.isBusy = true;
  for (const { person, rtcUid } of sidesOf(call)) {
    admit(store, call.sessionId, person.id, { uid: rtcUid, mayPublish: VOICE });
    addToGroup(store, call.sessionId, person.id);
  }
  // startedAt is set once both are in the media room; if it is still null by then, the call ends.
  store.clock.after(JOIN_WITHIN_MS, () => !call.startedAt && endCall(store, call, 'CALL_JOIN_TIMEOUT'));
  invitationChanged.emit(store, call);
}
