/*
 * Carries one account's live room from intent to end, with a pending record in memory and on the
 * device as the thread between the steps. A start saves an intent and turns the server's answer
 * into a named room, a confirmation reports how the SDK fared, and an end closes the room.
 * Recovery and adoption rebuild the same state from a server operation. The owner is checked again
 * after a server answer and before that answer is kept, since the account can change during the
 * wait.
 */
import {
  type LiveRoomEndRequest,
  type LiveRoomOperationResponse,
  type LiveRoomSnapshot,
  type LiveRoomStartConfirmationRequest,
  type LiveRoomStartIntentRequest,
  type LiveRoomStartIntentResponse,
  type LiveRoomStatus,
  liveRoomStartIntentRequestSchema,
} from '@orlavo/shared-types/live-streaming';
import { getErrorCode } from '@/core/failure';
import { failFlow, type LiveRoomIdentity, roomMediaMetadata } from './live-room-flow';
import type { PendingLiveRoom } from './pending-live-room';

/** After any other failure the server may hold a room for this intent. */
const REJECTIONS = [
  'LIVE_ROOM_ACTIVE_SESSION_EXISTS',
  'LIVE_ROOM_ACCESS_DENIED',
  'LIVE_ROOM_UNSUPPORTED_MODE',
  'LIVE_ROOM_PASSWORD_INVALID',
  'LIVE_ROOM_PASSWORD_REQUIRED',
];

type LiveRoomStartInput = Omit<LiveRoomStartIntentRequest, 'idempotencyKey'>;

export interface LiveRoomCoordinatorDeps {
  account(): string | undefined;
  read(accountId: string): PendingLiveRoom | null;
  write(pending: PendingLiveRoom): void;
  clear(accountId: string): void;
  /**
   * Makes a new idempotency key, for a start as well as for an end.
   */
  key(): string;
  start(request: LiveRoomStartIntentRequest): Promise<LiveRoomStartIntentResponse>;
  /** Always from the server. */
  operation(operationId: string): Promise<LiveRoomOperationResponse>;
  confirm(roomId: string, result: LiveRoomStartConfirmationRequest): Promise<LiveRoomSnapshot>;
  end(roomId: string, request: LiveRoomEndRequest): Promise<LiveRoomSnapshot>;
}

const withoutPassword = ({ password, ...request }: LiveRoomStartIntentRequest) => request;

const isOver = (status: LiveRoomStatus) => status === 'closed' || status === 'failed';

/**
 * An unanswered intent has no operation ID yet, so two records are then matched by the key they
 * were sent with.
 */
const isSameRoom = (one: PendingLiveRoom, other: PendingLiveRoom) =>
  one.operationId
    ? one.operationId === other.operationId
    : one.request?.idempotencyKey === other.request?.idempotencyKey;

/** Runs one call at a time, and hands whoever asks meanwhile the one that is running. */
function singleFlight<Result>() {
  let flight: Promise<Result> | null = null;
  return (run: () => Promise<Result>): Promise<Result> => {
    // A second caller's `run` is not called while a flight is open, so its arguments have no
    // effect. The slot is emptied on success and on failure, which lets a failed call be tried
    // again.
    flight ??= run().finally(() => {
      flight = null;
    });
    return flight;
  };
}

/** Starts and ends an account's live room on the server. Each step is on the device before it is asked for. */
export class LiveRoomCoordinator {
  /**
   * Read from the device at construction, so a room left unfinished by an earlier instance is
   * known before the first call.
   */
  #pending: PendingLiveRoom | null;
  #identity: LiveRoomIdentity | null = null;
  #isInvalidated = false;
  readonly #starting = singleFlight<LiveRoomIdentity>();
  readonly #confirming = singleFlight<LiveRoomSnapshot>();
  readonly #ending = singleFlight<LiveRoomSnapshot | null>();

  constructor(
    readonly accountId: string,
    readonly deps: LiveRoomCoordinatorDeps,
  ) {
    this.#pending = deps.read(accountId);
  }

  getPending = () => this.#pending;

  getIdentity = () => this.#identity;

  assertOwner() {
    if (this.#isInvalidated || this.deps.account() !== this.accountId) failFlow('ACCOUNT_CHANGED');
  }

  invalidate() {
    this.#isInvalidated = true;
  }

  /** Takes over a room of which this device has no record. */
  adopt(operation: LiveRoomOperationResponse) {
    this.assertOwner();
    const { operationId, roomId, sessionId, status } = operation;
    // A record that names another operation must not be overwritten, or that room could no longer
    // be recovered. An intent without an operation ID may be replaced.
    if (this.#pending?.operationId && this.#pending.operationId !== operationId)
      failFlow('RECOVERY_REQUIRED');
    this.#identify(operation);
    const stage = status === 'closing' ? 'ending' : 'sdk_pending';
    this.#save({ accountId: this.accountId, stage, roomId, sessionId, operationId });
    // Has to follow the save: for a room that is already over it removes the record just written.
    this.#acceptTerminal(operation);
  }

  /** Asks the server for a room. The same unanswered intent is sent again, with the same key. */
  beforeStart = (input: LiveRoomStartInput) => this.#starting(() => this.#start(input));

  /** Tells the server that the SDK's room has started. */
  reportStarted = (providerRoomId: string, providerUserId: string) =>
    this.#confirming(() => this.#confirmStart(providerRoomId, providerUserId));

  /**
   * Leaves the stored stage as it is. If the server doesn't call the room over, the record stays
   * and recover can pick it up. Null when no room has been identified.
   */
  async reportFailure(sdkResult: 'failed' | 'unknown'): Promise<LiveRoomSnapshot | null> {
    this.assertOwner();
    return this.#identity && this.#confirm(this.#identity, sdkResult);
  }

  /** Finds out from the server what has become of the pending room. Null when there is none. */
  async recover(): Promise<LiveRoomOperationResponse | null> {
    this.assertOwner();
    const pending = this.#pending;
    if (!pending) return null;
    const named = pending.operationId ? pending : await this.#learnNames(pending);
    if (!named?.operationId) return null;

    const operation = await this.deps.operation(named.operationId);
    this.assertOwner();
    // Checked before anything is stored, so an operation for a different room or session can't
    // replace the identity.
    if (operation.roomId !== named.roomId || operation.sessionId !== named.sessionId)
      failFlow('BINDING_MISMATCH');
    this.#identify(operation);
    this.#acceptTerminal(operation);
    return operation;
  }

  /** The room to resume, if any. One that was about to end is ended first. */
  async recoverForCreation(): Promise<LiveRoomOperationResponse | null> {
    const operation = await this.recover();
    if (!operation || isOver(operation.status)) return null;
    // The stage counts as well as the status: with 'ending' on the device and 'live' on the
    // server, the end has not taken effect and is asked for again.
    if (operation.status !== 'closing' && this.#pending?.stage !== 'ending') return operation;
    await this.end();
    // A record that survives the end means the room isn't known to be over, so no new one may be
    // made.
    return this.#pending ? failFlow('RECOVERY_REQUIRED') : null;
  }

  end = () => this.#ending(() => this.#requestEnd());

  async #start(input: LiveRoomStartInput): Promise<LiveRoomIdentity> {
    this.assertOwner();
    const held = this.#pending;
    // Past the intent stage there is a room already, which has to be recovered or ended and not
    // started over.
    if (held && held.stage !== 'intent') failFlow('RECOVERY_REQUIRED');
    const request = liveRoomStartIntentRequestSchema.parse({
      ...input,
      idempotencyKey: held?.request?.idempotencyKey ?? this.deps.key(),
    });
    // A reused key must stand for the same request. If the first try had another title, this one
    // is refused before it is sent.
    if (held?.request && !isSameIntent(held.request, request)) failFlow('INTENT_CHANGED');
    // Saved before the request goes out. If the app stops before the answer comes, the key is
    // still there to ask with again.
    this.#save({ accountId: this.accountId, request, stage: 'intent' });

    const answer = await this.deps.start(request).catch((error) => {
      this.#forgetRejected(error);
      throw error;
    });
    this.assertOwner();
    const identity = this.#identify(answer);
    const { roomId, sessionId, operationId } = answer;
    // An end may have been requested while the start was under way. Its stage and key are carried
    // over, so the answer doesn't turn the room back into a running one.
    const isEnding = this.#pending?.stage === 'ending';
    const endKey = this.#pending?.endKey;
    const stage = isEnding ? 'ending' : 'sdk_pending';
    // Comes before the checks below, so a room that fails one of them is still on record and can
    // be ended. The request, password included, is no longer part of the record.
    this.#save({ accountId: this.accountId, stage, endKey, roomId, sessionId, operationId });
    if ((answer.mediaMode ?? 'video') !== input.mediaMode) failFlow('BINDING_MISMATCH');
    if (isEnding) failFlow('ROOM_ENDED');
    if (answer.status !== 'preparing') failFlow('RECOVERY_REQUIRED');
    return identity;
  }

  async #confirmStart(providerRoomId: string, providerUserId: string): Promise<LiveRoomSnapshot> {
    this.assertOwner();
    const identity = this.#identity;
    const binding = identity?.binding;
    // The SDK must have started exactly the room and user that the server assigned. Without an
    // identity there is nothing to compare with.
    if (!identity || binding?.providerRoomId !== providerRoomId || binding.providerUserId !== providerUserId)
      return failFlow('BINDING_MISMATCH');
    if (!this.#pending || this.#pending.stage === 'ending') failFlow('ROOM_ENDED');
    this.#save({ ...this.#pending, stage: 'sdk_started' });
    const room = await this.#confirm(identity, 'started');
    // The room can end while the confirmation is on its way, so a good answer may still mean that
    // there is no room.
    return isOver(room.status) || room.status === 'closing' ? failFlow('ROOM_ENDED') : room;
  }

  async #confirm(
    { roomId, sessionId, operationId }: LiveRoomIdentity,
    sdkResult: LiveRoomStartConfirmationRequest['sdkResult'],
  ) {
    const room = await this.deps.confirm(roomId, { sessionId, operationId, sdkResult });
    this.assertOwner();
    this.#acceptTerminal(room);
    return room;
  }

  async #requestEnd(): Promise<LiveRoomSnapshot | null> {
    this.assertOwner();
    if (!this.#pending) return null;
    // A repeated end sends the key of the first one.
    const endKey = this.#pending.endKey ?? this.deps.key();
    this.#save({ ...this.#pending, stage: 'ending', endKey });
    // An end asked for before the start was answered has no room to name, so the names are fetched
    // first. Recovery may also find the room over and clear the record, in which case null is
    // returned below.
    if (!this.#pending.roomId || !this.#pending.sessionId) await this.recover();
    this.assertOwner();
    const { roomId, sessionId } = this.#pending ?? {};
    if (!roomId || !sessionId) return null;
    const room = await this.deps.end(roomId, { sessionId, idempotencyKey: endKey });
    this.assertOwner();
    this.#acceptTerminal(room);
    return room;
  }

  /** Sends an intent again whose answer never arrived. Null when the server refuses it. */
  async #learnNames({ request }: PendingLiveRoom): Promise<PendingLiveRoom | null> {
    if (!request) return failFlow('RECOVERY_REQUIRED');
    try {
      const { roomId, sessionId, operationId } = await this.deps.start(request);
      this.assertOwner();
      const pending = this.#pending;
      // Reads the record again after the wait and only adds the names, so a stage of 'ending' and
      // its key set meanwhile are kept.
      if (pending) this.#save({ ...pending, roomId, sessionId, operationId });
      return this.#pending;
    } catch (error) {
      if (this.#forgetRejected(error)) return null;
      throw error;
    }
  }

  #identify(room: LiveRoomIdentity): LiveRoomIdentity {
    const { roomId, sessionId, operationId, binding } = room;
    this.#identity = { roomId, sessionId, operationId, binding, ...roomMediaMetadata(room) };
    return this.#identity;
  }

  /** The password stays in memory. */
  #save(pending: PendingLiveRoom) {
    const { request } = pending;
    // The device comes first: if the write throws, memory still holds the previous record.
    this.deps.write(request ? { ...pending, request: withoutPassword(request) } : pending);
    this.#pending = pending;
  }

  /** The device may hold a newer room of the account by now, which keeps its record. */
  #forget() {
    const stored = this.deps.read(this.accountId);
    if (stored && this.#pending && isSameRoom(this.#pending, stored)) this.deps.clear(this.accountId);
    this.#pending = null;
  }

  #forgetRejected(error: unknown): boolean {
    const isRejected = REJECTIONS.includes(getErrorCode(error) ?? '');
    const isOwner = !this.#isInvalidated && this.deps.account() === this.accountId;
    // Drops the record only for a known refusal, under the same owner, and while no operation is
    // named. After a timeout, say, the intent is kept.
    if (!isRejected || !isOwner || !this.#pending || this.#pending.operationId) return false;
    this.#forget();
    return true;
  }

  #acceptTerminal({ status }: { status: LiveRoomStatus }) {
    if (!isOver(status)) return;
    this.#forget();
    this.#identity = null;
  }
}

/** Only the password may be another. */
function isSameIntent(one: LiveRoomStartIntentRequest, other: LiveRoomStartIntentRequest) {
  const fields = withoutPassword(other);
  return (Object.keys(fields) as (keyof typeof fields)[]).every((field) => one[field] === other[field]);
}
