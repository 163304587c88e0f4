import {
  RELAY_CODE,
  RELAY_LOGIN_EVENTS,
  type RelayAnswer,
  type RelayLogin,
  type RelayLoginEvent,
  type RelayPushKey,
  relayLoginEventSchema,
} from '@orlavo/shared-types/relay';
import type { Clock } from '@/core/clock';
import { createListeners } from '@/core/listeners';
import { DISCONNECTED, type Line, openLine, type Socket } from './line';

const FIRST_RETRIES_MS = [500, 1000, 2000];
const LATER_RETRIES_MS = 4000;

const OK: RelayAnswer = { code: RELAY_CODE.ok, message: '' };
const UNAVAILABLE: RelayAnswer = { code: RELAY_CODE.unavailable, message: 'This build has no relay' };
const ENDINGS_BY_CODE: Record<number, RelayLoginEvent> = {
  [RELAY_CODE.kicked]: 'kicked',
  [RELAY_CODE.sigExpired]: 'sigExpired',
  [RELAY_CODE.sigInvalid]: 'sigExpired',
};

/** "connected" follows "reconnecting" only once the login has been restored, or has ended. */
export type RelayState = 'idle' | 'connecting' | 'connected' | 'reconnecting';

export interface RelayOptions {
  /** Missing in a build without a relay. */
  openSocket?: () => Socket;
  clock: Clock;
  isOnline(): boolean;
  onNetworkChange(listener: () => void): void;
}

export type Relay = ReturnType<typeof createRelay>;

/** A window's socket. It is open while somebody is logged in, a call is under way or something holds it. */
export function createRelay({ openSocket, clock, isOnline, onNetworkChange }: RelayOptions) {
  const pushes = createListeners<[RelayPushKey, unknown]>();
  const states = createListeners<[RelayState]>();
  const loginEvents = createListeners<[RelayLoginEvent]>();
  let state: RelayState = 'idle';
  let line: Line | undefined;
  let connecting: Promise<void> | undefined;
  let credentials: RelayLogin | undefined;
  let loginTurn = 0;
  let holders = 0;
  let failures = 0;
  let cancelRetry: (() => void) | undefined;

  function enter(next: RelayState) {
    if (state === next) return;
    state = next;
    states.tell(next);
  }

  function closeIfUnused() {
    if (credentials || holders > 0) return;
    const unused = line;
    line = undefined;
    failures = 0;
    cancelRetry?.();
    unused?.end();
    enter('idle');
  }

  function keepOpen() {
    let isHeld = true;
    holders += 1;
    return () => {
      if (isHeld) holders -= 1;
      isHeld = false;
      closeIfUnused();
    };
  }

  function tellLoginEvent(event: RelayLoginEvent) {
    if (event !== 'sigWillExpire') credentials = undefined;
    loginEvents.tell(event);
    closeIfUnused();
  }

  function receive(key: RelayPushKey, value: unknown) {
    if (key !== RELAY_LOGIN_EVENTS) return pushes.tell(key, value);
    const event = relayLoginEventSchema.safeParse(value).data;
    if (event) tellLoginEvent(event);
  }

  function retryLater() {
    line = undefined;
    cancelRetry?.();
    cancelRetry = clock.at(clock.now() + (FIRST_RETRIES_MS[failures++] ?? LATER_RETRIES_MS), connect);
    if (state === 'connected') enter('reconnecting');
  }

  async function restore(opened: Line) {
    if (!(await opened.ready)) return;
    const resumed = credentials;
    if (resumed) {
      const { code } = await opened.call('login', { ...resumed, resume: true });
      const ending = ENDINGS_BY_CODE[code];
      if (code !== RELAY_CODE.ok && !ending) return opened.end();
      if (ending && credentials === resumed) tellLoginEvent(ending);
    }
    if (line !== opened) return;
    failures = 0;
    enter('connected');
  }

  function connect() {
    if (line || !openSocket) return;
    cancelRetry?.();
    // A socket that is opened without a network only logs an error.
    if (!isOnline()) return;
    try {
      const opened: Line = openLine(openSocket(), clock, {
        onPush: receive,
        onEnd: () => line === opened && retryLater(),
      });
      line = opened;
      connecting = restore(opened);
    } catch {
      return retryLater();
    }
    if (state === 'idle') enter('connecting');
  }

  // A browser that goes offline leaves its sockets open.
  onNetworkChange(() => {
    if (!isOnline()) line?.end();
    else if (state !== 'idle') connect();
  });

  async function send(name: string, params: unknown, onSuccess?: () => void): Promise<RelayAnswer> {
    if (!openSocket) return UNAVAILABLE;
    const letGo = keepOpen();
    if (state !== 'connected') {
      connect();
      await connecting;
    }
    const answer = (await line?.call(name, params)) ?? DISCONNECTED;
    if (answer.code === RELAY_CODE.ok) onSuccess?.();
    letGo();
    return answer;
  }

  return {
    isAvailable: Boolean(openSocket),
    getState: () => state,
    /** Who is logged in, also while the socket is being restored. */
    getUserId: () => credentials?.userID,

    /** Never rejects, and is never sent twice. While the socket is being restored it fails at once. */
    call: async (name: string, params?: unknown): Promise<RelayAnswer> =>
      state === 'reconnecting' ? DISCONNECTED : send(name, params),

    /** Logs in, or renews the signature. The login is restored after every lost socket. */
    login({ sdkAppID, userID, userSig }: RelayLogin): Promise<RelayAnswer> {
      const turn = ++loginTurn;
      const given = { sdkAppID, userID, userSig };
      return send('login', given, () => {
        if (turn === loginTurn) credentials = given;
      });
    },

    /** Succeeds also without a socket: the login is not restored. */
    async logout(): Promise<RelayAnswer> {
      loginTurn += 1;
      credentials = undefined;
      if (line) await send('logout', undefined);
      closeIfUnused();
      return OK;
    },

    /** Keeps the socket open without a login. Gives back its own end. */
    keepOpen,
    onPush: pushes.add,
    onState: states.add,
    onLoginEvent: loginEvents.add,
  };
}
