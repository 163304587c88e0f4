import type {
  BillingRuleSnapshot,
  ConsultationOrderEndReason,
  ConsultationOrderStatus,
  OrderSnapshot,
} from '@orlavo/shared-types/billing';
import type {
  RealtimeCallCaptionLanguage,
  RealtimeCallConsultation,
  RealtimeCallInvitation,
  RealtimeCallInvitationStatus,
} from '@orlavo/shared-types/realtime-call';
import type { Master } from '../masters/master';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { topic } from '../topic';

export interface Side {
  person: Person;
  rtcUid: number;
  captionLanguage: RealtimeCallCaptionLanguage;
  joinedAt: string;
  lastSeenAt: string;
  roomEnteredAt: string | null;
  /** The last heartbeat, by the machine's time: a flow's jumps end no call. */
  heardAtMs: number;
  /** Out of the media room since then. */
  awaySince: number | null;
  /** The sandbox plays them. */
  isCast: boolean;
}

/** A call that begins free. Nothing is charged until its owner calls `startPaying`; it ends it with `endCall`. */
export interface FreeStart {
  /** What the invitation says of it. */
  terms: Required<
    Pick<
      RealtimeCallInvitation,
      'consultationProgram' | 'benefitAttemptId' | 'freeDurationSeconds' | 'masterSubsidyCoins'
    >
  >;
  /** What every answer with the session says of it. */
  describe(call: Call): RealtimeCallConsultation;
}

/** An invitation, its session and its order. The session's id also names the media room and the chat's group. */
export interface Call {
  invitationId: string;
  sessionId: string;
  orderId: string;
  master: Master;
  caller: Side;
  callee: Side;
  status: RealtimeCallInvitationStatus;
  createdAt: string;
  expiresAt: string;
  captions: { enabled: boolean; hasFailed: boolean; revision: number };
  free?: FreeStart;
  /** The price as it was when the call rang. */
  rule: BillingRuleSnapshot;
  /** When both were in the room. */
  startedAt: string | null;
  paidStartedAt: string | null;
  paidCoins: number;
  /** Paid until then. */
  stepEndsAt: string | null;
  endedAt: string | null;
  endReason: ConsultationOrderEndReason | null;
}

/** The newest first. */
export const calls = shelf((): Call[] => []);

/** It has begun to ring, or `status` has changed. */
export const invitationChanged = topic<Call>();
/** Both are in the room, for the first time. */
export const callConnected = topic<Call>();
/** For whatever reason, also without an answer. */
export const callEnded = topic<Call>();

export const sidesOf = ({ caller, callee }: Call) => [caller, callee];
export const sideOf = (call: Call, { id }: Pick<Person, 'id'>) =>
  call.caller.person.id === id ? call.caller : call.callee;
export const otherSide = (call: Call, side: Side) => (side === call.caller ? call.callee : call.caller);

export const callsOf = (store: Store, { id }: Pick<Person, 'id'>) =>
  store.get(calls).filter((call) => sidesOf(call).some(({ person }) => person.id === id));

/** Ringing or answered. Nobody has two. */
export const openCallOf = (store: Store, person: Pick<Person, 'id'>) =>
  callsOf(store, person).find(({ endedAt }) => !endedAt);

export const isInProgress = ({ status, endedAt }: Call) => status === 'accepted' && !endedAt;

export const callInRoom = (store: Store, channel: string) =>
  store.get(calls).find((call) => call.sessionId === channel && isInProgress(call));

/** By the id of its session or its invitation. To everybody else it doesn't exist. */
export function ownCall(store: Store, person: Pick<Person, 'id'>, id: string | undefined): Call {
  const call = callsOf(store, person).find(
    ({ sessionId, invitationId }) => id === sessionId || id === invitationId,
  );
  if (!call) throw new Refusal(404, 'CALL_NOT_FOUND', 'There is no such call.');
  return call;
}

function orderStatusOf({ status, startedAt, endedAt, endReason }: Call): ConsultationOrderStatus {
  if (startedAt) return endedAt ? 'ENDED' : 'ACTIVE';
  if (!endedAt) return status === 'pending' ? 'WAIT_MASTER_ACCEPT' : 'ACTIVATING';
  if (endReason === 'INSUFFICIENT_BALANCE_ON_ACTIVATE') return 'FAILED';
  return status === 'expired' ? 'EXPIRED' : 'CANCELLED';
}

export function voiceOrderOf(call: Call): OrderSnapshot {
  const { orderId, endReason, master, startedAt, endedAt } = call;
  return {
    orderId,
    scene: 'VOICE',
    status: orderStatusOf(call),
    endReason,
    masterId: master.id,
    startedAt,
    endedAt,
  };
}

export function openVoiceOrder(store: Store, customer: Person, master: Master): OrderSnapshot | null {
  const call = openCallOf(store, customer);
  return call?.master.id === master.id ? voiceOrderOf(call) : null;
}
