/*
 * Takes a host's live room through intent, confirmation and end on the server, with one stored
 * record per account to fall back on. A start writes its intent, asks the server, then swaps the
 * intent for the room's names; confirming and ending move the record's stage on before they call.
 * Since the record or the account can change during a wait, answers are checked against both
 * before they are used. The identity in memory adds the SDK binding and is lost with the process,
 * so recovery rebuilds it from the record. A closed or failed room is dropped from both.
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
  key(): string;
  start(request: LiveRoomStartIntentRequest): Promise<LiveRoomStartIntentResponse>;
  /** Always from the server. */
  operation(operationId: string): Promise<LiveRoomOperationResponse>;
  confirm(roomId: string, result: LiveRoomStartConfirmationRequest): Promise<LiveRoomSnapshot>;
  end(roomId: string, request: LiveRoomEndRequest): Promise<LiveRoomSnapshot>;
}

const withoutPassword = ({ password, ...request }: LiveRoomStartIntentRequest) => request;

/**
 * A room that is still "closing" is not over, so its record stays until the server says "closed"
 * or "failed".
 */
const isOver = (status: LiveRoomStatus) => status === 'closed' || status === 'failed';

/** A live room by the names that the server has given it. */
type NamedRoom = Pick<LiveRoomIdentity, 'roomId' | 'sessionId' | 'operationId'>;

/** Runs one call at a time, and hands whoever asks meanwhile the one that is running. */
function singleFlight<Result>() {
  let flight: Promise<Result> | null = null;
  return (run: () => Promise<Result>): Promise<Result> => {
    // A later caller's own `run` is ignored while a flight is up, so a second start with other
    // input gets the first one's result. The reset also follows a failure, which lets the next
    // caller try again.
    flight ??= run().finally(() => {
      flight = null;
    });
    return flight;
  };
}

/**
 * Starts and ends an account's live room on the server. Each step is on the device before it is asked for, and the
 * record there is the only one: an answer that comes when it belongs to another room by now changes nothing.
 */
export class LiveRoomCoordinator {
  /** The latest intent with its password, which never gets to the device. */
  #asked: LiveRoomStartIntentRequest | null = null;
  /**
   * Null until a start, an adoption or a recovery has had its answer, and again once that room is
   * over.
   */
  #identity: LiveRoomIdentity | null = null;
  #isInvalidated = false;
  readonly #starting = singleFlight<LiveRoomIdentity>();
  readonly #confirming = singleFlight<LiveRoomSnapshot>();
  /**
   * The three flights don't wait for each other: an end can run while a start is still unanswered,
   * which is why `#start` reads the record again after its call.
   */
  readonly #ending = singleFlight<LiveRoomSnapshot | null>();

  constructor(
    readonly accountId: string,
    readonly deps: LiveRoomCoordinatorDeps,
  ) {}

  getPending = () => this.deps.read(this.accountId);

  getIdentity = () => this.#identity;

  /**
   * Called before work begins and again after waits, because the user may have signed out or
   * switched meanwhile.
   */
  assertOwner() {
    if (this.#isInvalidated || this.deps.account() !== this.accountId) failFlow('ACCOUNT_CHANGED');
  }

  /**
   * Cancels no running request. Its answer fails at the next ownership check, and there is no way
   * back.
   */
  invalidate() {
    this.#isInvalidated = true;
  }

  /** Takes over a room of which this device has no record. */
  adopt(operation: LiveRoomOperationResponse) {
    this.assertOwner();
    const { operationId, roomId, sessionId, status } = operation;
    const held = this.getPending()?.operationId;
    // Stops before anything is overwritten when the record already names another operation.
    if (held && held !== operationId) failFlow('RECOVERY_REQUIRED');
    this.#identify(operation);
    const stage = status === 'closing' ? 'ending' : 'sdk_pending';
    this.#save({ accountId: this.accountId, stage, roomId, sessionId, operationId });
    // For a room that is already over, this clears the record and the identity that were just set.
    this.#acceptTerminal(operation, status);
  }

  /** Asks the server for a room. The same unanswered intent is sent again, with the same key. */
  beforeStart = (input: LiveRoomStartInput) => this.#starting(() => this.#start(input));

  /** Tells the server that the SDK's room has started. */
  reportStarted = (providerRoomId: string, providerUserId: string) =>
    this.#confirming(() => this.#confirmStart(providerRoomId, providerUserId));

  /**
   * Leaves the record's stage alone; only a terminal answer changes anything here. Null when no
   * room is known in memory.
   */
  async reportFailure(sdkResult: 'failed' | 'unknown'): Promise<LiveRoomSnapshot | null> {
    this.assertOwner();
    return this.#identity && this.#confirm(this.#identity, sdkResult);
  }

  /** Finds out from the server what has become of the pending room. Null when there is none. */
  async recover(): Promise<LiveRoomOperationResponse | null> {
    this.assertOwner();
    const pending = this.getPending();
    if (!pending) return null;
    // A record with only an intent has no operation to look up, so its names are fetched first.
    const named = nameOf(pending) ?? (await this.#learnNames(pending));
    if (!named) return null;

    const operation = await this.deps.operation(named.operationId);
    this.assertOwner();
    if (operation.roomId !== named.roomId || operation.sessionId !== named.sessionId)
      failFlow('BINDING_MISMATCH');
    this.#identify(operation);
    // The operation is returned even when this has just cleared the record, so callers must look
    // at its status.
    this.#acceptTerminal(named, operation.status);
    return operation;
  }

  /** The room to resume, if any. One that was about to end is ended first. */
  async recoverForCreation(): Promise<LiveRoomOperationResponse | null> {
    const operation = await this.recover();
    if (!operation || isOver(operation.status)) return null;
    // The stage covers an end that was asked for here but never reached the server: with "live"
    // there and "ending" here, the room is ended, not resumed.
    if (operation.status !== 'closing' && this.getPending()?.stage !== 'ending') return operation;
    await this.end();
    // An answer of "closing" leaves the record in place, and that blocks a new room for now.
    return this.getPending() ? failFlow('RECOVERY_REQUIRED') : null;
  }

  end = () => this.#ending(() => this.#requestEnd());

  async #start(input: LiveRoomStartInput): Promise<LiveRoomIdentity> {
    this.assertOwner();
    const held = this.getPending();
    // Past the intent stage a room has been named, and a new intent would overwrite the only
    // record of it.
    if (held && held.stage !== 'intent') failFlow('RECOVERY_REQUIRED');
    const request = liveRoomStartIntentRequestSchema.parse({
      ...input,
      idempotencyKey: held?.request?.idempotencyKey ?? this.deps.key(),
    });
    if (held?.request && !isSameIntent(held.request, request)) failFlow('INTENT_CHANGED');
    this.#asked = request;
    // Written before the call, so that a crash or a lost answer leaves an intent that can be sent
    // again under the same key.
    this.#save({ accountId: this.accountId, request, stage: 'intent' });

    const answer = await this.deps.start(request).catch((error) => {
      this.#forgetRejected(error, request);
      throw error;
    });
    this.assertOwner();
    const pending = this.getPending();
    const { roomId, sessionId, operationId } = answer;
    // The record may have got this operation's id from a recovery meanwhile, or still hold the
    // bare intent. If neither is so, the room is no longer wanted.
    const isAwaited = pending?.operationId === operationId || isFor(pending, request);
    if (!pending || !isAwaited) return failFlow('ROOM_ENDED');
    const identity = this.#identify(answer);
    const { endKey } = pending;
    // An end asked for during the wait must survive: "intent" becomes "sdk_pending", but "ending"
    // stays "ending" and keeps its key.
    const stage = pending.stage === 'intent' ? 'sdk_pending' : pending.stage;
    this.#save({ accountId: this.accountId, stage, endKey, roomId, sessionId, operationId });
    // The checks come after the save, so that a room refused here can still be found and ended by
    // its names. A missing mode counts as video.
    if ((answer.mediaMode ?? 'video') !== input.mediaMode) failFlow('BINDING_MISMATCH');
    if (stage === 'ending') failFlow('ROOM_ENDED');
    // A repeated intent can be answered with a room that has got further, such as a live one,
    // which needs recovery.
    if (answer.status !== 'preparing') failFlow('RECOVERY_REQUIRED');
    return identity;
  }

  async #confirmStart(providerRoomId: string, providerUserId: string): Promise<LiveRoomSnapshot> {
    this.assertOwner();
    const identity = this.#identity;
    const binding = identity?.binding;
    if (!identity || binding?.providerRoomId !== providerRoomId || binding.providerUserId !== providerUserId)
      return failFlow('BINDING_MISMATCH');
    const pending = this.getPending();
    // A missing record fails here too, as its operation id is undefined.
    if (pending?.operationId !== identity.operationId || pending.stage === 'ending')
      return failFlow('ROOM_ENDED');
    this.#save({ ...pending, stage: 'sdk_started' });
    const room = await this.#confirm(identity, 'started');
    return isOver(room.status) || room.status === 'closing' ? failFlow('ROOM_ENDED') : room;
  }

  async #confirm(named: NamedRoom, sdkResult: LiveRoomStartConfirmationRequest['sdkResult']) {
    const { roomId, sessionId, operationId } = named;
    const room = await this.deps.confirm(roomId, { sessionId, operationId, sdkResult });
    this.assertOwner();
    this.#acceptTerminal(named, room.status);
    return room;
  }

  async #requestEnd(): Promise<LiveRoomSnapshot | null> {
    this.assertOwner();
    const pending = this.getPending();
    if (!pending) return null;
    // Every retry reuses the stored key, so the server can tell a repeated end from a new one.
    const endKey = pending.endKey ?? this.deps.key();
    this.#save({ ...pending, stage: 'ending', endKey });
    // Works for an unnamed intent because `#learnNames` adds to the record as it then stands,
    // keeping the "ending" stage and the key.
    const named = nameOf(pending) ?? (await this.#findOpen());
    if (!named) return null;
    const room = await this.deps.end(named.roomId, {
      sessionId: named.sessionId,
      idempotencyKey: endKey,
    });
    this.assertOwner();
    this.#acceptTerminal(named, room.status);
    return room;
  }

  async #findOpen(): Promise<NamedRoom | null> {
    // `recover` never calls `end`, so waiting for it inside the ending flight can't deadlock.
    const operation = await this.recover();
    return operation && !isOver(operation.status) ? operation : null;
  }

  /** Sends an intent again whose answer never arrived. Null when the server refuses it, or nobody waits for it. */
  async #learnNames({ request }: PendingLiveRoom): Promise<NamedRoom | null> {
    if (!request) return failFlow('RECOVERY_REQUIRED');
    try {
      // The intent in memory still has its password; after a restart only the stored one without
      // it is left.
      const { roomId, sessionId, operationId } = await this.deps.start(
        this.#asked?.idempotencyKey === request.idempotencyKey ? this.#asked : request,
      );
      this.assertOwner();
      const pending = this.getPending();
      if (!pending || !isFor(pending, request)) return null;
      const names = { roomId, sessionId, operationId };
      this.#save({ ...pending, ...names });
      return names;
    } catch (error) {
      if (this.#forgetRejected(error, request)) return null;
      throw error;
    }
  }

  #identify(room: LiveRoomIdentity): LiveRoomIdentity {
    const { roomId, sessionId, operationId, binding } = room;
    // The metadata can throw, and then the previous identity is still in place.
    this.#identity = { roomId, sessionId, operationId, binding, ...roomMediaMetadata(room) };
    return this.#identity;
  }

  #save(pending: PendingLiveRoom) {
    const { request } = pending;
    this.deps.write(request ? { ...pending, request: withoutPassword(request) } : pending);
  }

  #forgetRejected(error: unknown, request: LiveRoomStartIntentRequest): boolean {
    const isRejected = REJECTIONS.includes(getErrorCode(error) ?? '');
    // A plain check instead of `assertOwner`, so that the caller can rethrow the server's own
    // error.
    const isOwner = !this.#isInvalidated && this.deps.account() === this.accountId;
    const pending = this.getPending();
    // A record with an operation id belongs to a room that exists, so a refusal must not erase it.
    if (!isRejected || !isOwner || !isFor(pending, request) || pending?.operationId) return false;
    this.deps.clear(this.accountId);
    return true;
  }

  #acceptTerminal({ operationId }: NamedRoom, status: LiveRoomStatus) {
    if (!isOver(status)) return;
    // Record and identity are compared separately, since either may belong to another room by now.
    if (this.getPending()?.operationId === operationId) this.deps.clear(this.accountId);
    if (this.#identity?.operationId === operationId) this.#identity = null;
  }
}

const isFor = (pending: PendingLiveRoom | null, request: LiveRoomStartIntentRequest) =>
  pending?.request?.idempotencyKey === request.idempotencyKey;

/** Null while the server hasn't answered the intent. */
function nameOf({ roomId, sessionId, operationId }: PendingLiveRoom): NamedRoom | null {
  return roomId && sessionId && operationId ? { roomId, sessionId, operationId } : null;
}

/** Only the password may be another. */
function isSameIntent(one: LiveRoomStartIntentRequest, other: LiveRoomStartIntentRequest) {
  // The stored request has no password, so comparing it would make every protected room look
  // changed.
  const fields = withoutPassword(other);
  return (Object.keys(fields) as (keyof typeof fields)[]).every((field) => one[field] === other[field]);
}
