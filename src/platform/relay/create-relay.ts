import {
  RELAY_CODE,
  RELAY_LOGIN_EVENTS,
  type RelayAnswer,
  type RelayLogin,
  type RelayLoginEvent,
  type RelayPushKey,
  relayLoginEventSchema,
} from '@orlavo/shared-types/relay';
import { createStore } from 'zustand/vanilla';
import { createListeners } from '@/core/listeners';
import type { Clock } from '@/core/time/clock';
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

type Phase =
  | { name: 'idle' }
  | ({ name: 'connecting' | 'reconnecting'; failures: number } & (
      | { line: Line; restored: Promise<void> }
      | { line?: undefined; cancelRetry(): void }
    ))
  | { name: 'connected'; line: Line };

/** "connected" follows "reconnecting" only once the login has been restored, or has ended. */
export type RelayState = Phase['name'];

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
  const { getState, setState } = createStore<{ phase: Phase; credentials?: RelayLogin }>(() => ({
    phase: { name: 'idle' },
  }));
  let loginTurn = 0;
  let holders = 0;

  const getLine = () => {
    const { phase } = getState();
    return phase.name === 'idle' ? undefined : phase.line;
  };

  function go(phase: Phase) {
    const before = getState().phase;
    if ('cancelRetry' in before) before.cancelRetry();
    setState({ phase });
    if (phase.name !== before.name) states.tell(phase.name);
  }

  function closeIfUnused() {
    if (getState().credentials || holders > 0) return;
    const unused = getLine();
    go({ name: 'idle' });
    unused?.end();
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
    if (event !== 'sigWillExpire') setState({ credentials: undefined });
    loginEvents.tell(event);
    closeIfUnused();
  }

  function receive(key: RelayPushKey, value: unknown) {
    if (key !== RELAY_LOGIN_EVENTS) return pushes.tell(key, value);
    const event = relayLoginEventSchema.safeParse(value).data;
    if (event) tellLoginEvent(event);
  }

  /** What the way to a socket is called, and how often it has failed. */
  function getAttempt() {
    const { phase } = getState();
    if (phase.name === 'idle') return { name: 'connecting', failures: 0 } as const;
    if (phase.name === 'connected') return { name: 'reconnecting', failures: 0 } as const;
    return { name: phase.name, failures: phase.failures };
  }

  function retryLater() {
    const { name, failures } = getAttempt();
    const retryAt = clock.now() + (FIRST_RETRIES_MS[failures] ?? LATER_RETRIES_MS);
    go({ name, failures: failures + 1, cancelRetry: clock.at(retryAt, connect) });
  }

  async function restore(opened: Line) {
    if (!(await opened.ready)) return;
    const { credentials } = getState();
    if (credentials) {
      const { code } = await opened.call('login', { ...credentials, resume: true });
      const ending = ENDINGS_BY_CODE[code];
      if (code !== RELAY_CODE.ok && !ending) return opened.end();
      if (ending && getState().credentials === credentials) tellLoginEvent(ending);
    }
    if (getLine() === opened) go({ name: 'connected', line: opened });
  }

  function connect() {
    // A socket that is opened without a network only logs an error.
    if (getLine() || !openSocket || !isOnline()) return;
    try {
      const line: Line = openLine(openSocket(), clock, {
        onPush: receive,
        onEnd: () => getLine() === line && retryLater(),
      });
      go({ ...getAttempt(), line, restored: restore(line) });
    } catch {
      retryLater();
    }
  }

  // A browser that goes offline leaves its sockets open.
  onNetworkChange(() => {
    if (!isOnline()) getLine()?.end();
    else if (getState().phase.name !== 'idle') connect();
  });

  async function send(name: string, params: unknown, onSuccess?: () => void): Promise<RelayAnswer> {
    if (!openSocket) return UNAVAILABLE;
    const letGo = keepOpen();
    connect();
    const { phase } = getState();
    if ('restored' in phase) await phase.restored;
    const answer = (await getLine()?.call(name, params)) ?? DISCONNECTED;
    if (answer.code === RELAY_CODE.ok) onSuccess?.();
    letGo();
    return answer;
  }

  return {
    isAvailable: Boolean(openSocket),
    getState: () => getState().phase.name,
    /** Who is logged in, also while the socket is being restored. */
    getUserId: () => getState().credentials?.userID,

    /** Never rejects, and is never sent twice. While the socket is being restored it fails at once. */
    call: async (name: string, params?: unknown): Promise<RelayAnswer> =>
      getState().phase.name === 'reconnecting' ? DISCONNECTED : send(name, params),

    /** Logs in, or renews the signature. The login is restored after every lost socket. */
    login({ sdkAppID, userID, userSig }: RelayLogin): Promise<RelayAnswer> {
      const turn = ++loginTurn;
      const given = { sdkAppID, userID, userSig };
      return send('login', given, () => {
        if (turn === loginTurn) setState({ credentials: given });
      });
    },

    /** Succeeds also without a socket: the login is not restored. */
    async logout(): Promise<RelayAnswer> {
      loginTurn += 1;
      setState({ credentials: undefined });
      if (getLine()) await send('logout', undefined);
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
