/*
 * Carries the relay's calls and pushes over a window's WebSocket. Each frame is parsed, logged by
 * name, paired with a waiting mishap if there is one, performed, and answered under the id it came
 * with. Pushes that an operation makes on its own connection before it returns are held, so that
 * the caller normally sees the answer first. A connection counts as open while it is in
 * `connections`, and its removal from that set is what emits `connectionClosed`.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import {
  RELAY_CODE,
  RELAY_READY,
  type RelayAnswer,
  type RelayServerFrame,
  relayCallSchema,
} from '@orlavo/shared-types/relay';
import type { WebSocket } from 'ws';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { type Connection, connectionClosed, connections } from './connections';
import { barredWindows, callLog, type Mishap, takeMishap } from './mishaps';
import { perform } from './operations';
import { RelayRefusal } from './refusal';

const PING_EVERY_MS = 15_000;
/**
 * Compared with the length of the decoded string, so it counts UTF-16 units and not bytes: 262,144
 * of them still pass.
 */
const LARGEST_FRAME_LENGTH = 256 * 1024;
const MALFORMED = 4400;
const TRY_LATER = 1013;

function readCall(text: string) {
  try {
    // Too long, not JSON and not a call all end as undefined, for which the socket is closed with
    // `MALFORMED`.
    return text.length > LARGEST_FRAME_LENGTH ? undefined : relayCallSchema.parse(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/** The server asks, because a hidden page slows its own timers. By the machine's time: a flow's jumps end no socket. */
function dropWhenSilent(socket: WebSocket) {
  let hasAnswered = true;
  // A tick pings only if the last ping was answered. A socket that never answers is pinged at 15 s
  // and terminated at 30 s.
  const timer = setInterval(() => {
    if (hasAnswered) socket.ping();
    else socket.terminate();
    hasAnswered = false;
  }, PING_EVERY_MS).unref();
  socket.on('pong', () => {
    hasAnswered = true;
  });
  socket.once('close', () => clearInterval(timer));
}

/** Serves one window's socket. Nothing that comes over it throws out of here. */
export function serveSocket({ store, clock, reportFault }: Sandbox, socket: WebSocket, windowId: string) {
  // Turned away before it is registered, so no `connectionClosed` follows. The end is exclusive: a
  // window barred until 5000 gets in at 5000.
  if (clock.now() < (store.get(barredWindows).get(windowId) ?? 0)) return socket.close(TRY_LATER);

  /** The pushes that wait for the answer of the operation that causes them. */
  let heldBack: string[] | undefined;
  const send = (frame: RelayServerFrame) => socket.send(JSON.stringify(frame));
  const connection: Connection = {
    windowId,
    isCast: false,
    provenIds: new Set(),
    push(key, value) {
      // Turned into text at once, so a later change to `value` doesn't show in what is sent.
      if (heldBack) heldBack.push(JSON.stringify({ push: key, value }));
      else send({ push: key, value });
    },
    drop() {
      // `close` runs here without waiting for the socket's own event, so the person is logged out
      // by the time `drop` returns. The event that follows finds nothing left to delete.
      socket.terminate();
      close();
    },
  };
  const isOpen = () => store.get(connections).has(connection);

  function fail(what: string, error: unknown) {
    console.error(what, error);
    reportFault(`${what} failed in the sandbox: ${error}`);
  }

  function close() {
    try {
      // `delete` is true only the first time, which keeps the topic to one event per connection.
      if (store.get(connections).delete(connection)) connectionClosed.emit(store, connection);
    } catch (error) {
      fail('Closing a socket', error);
    }
  }

  function refusalOf(name: string, error: unknown): RelayAnswer {
    if (error instanceof Refusal) return { code: RELAY_CODE.forbidden, message: error.code };
    if (!(error instanceof RelayRefusal)) {
      fail(name, error);
      return { code: RELAY_CODE.internal, message: 'Internal error' };
    }
    if (error.code === RELAY_CODE.unknownOperation) reportFault(error.message);
    return { code: error.code, message: error.message };
  }

  function act(name: string, params: unknown, { code, message }: Mishap): RelayAnswer | Promise<RelayAnswer> {
    if (code) return { code, message: message ?? 'Refused by a switch' };
    const succeed = (data: unknown) => ({ code: RELAY_CODE.ok, message: '', data });
    try {
      const result = perform(store, connection, name, params);
      // A plain result stays plain, so that `answer` can send it and the held pushes without
      // giving way to other work. A promise gets its refusals turned into answers too, and so
      // doesn't reject for them.
      return result instanceof Promise
        ? result.then(succeed, (error) => refusalOf(name, error))
        : succeed(result);
    } catch (error) {
      return refusalOf(name, error);
    }
  }

  async function answer(id: number, name: string, params: unknown) {
    store.get(callLog).push(name);
    // Taken before any waiting: of two calls with the same name, the one that arrived first meets
    // the first mishap.
    const mishap = takeMishap(store, name);
    const { delayMs, until, loseAnswer, answerLast } = mishap;
    // `heldBack` isn't set yet, so these pushes leave at once and overtake the answer.
    const early = answerLast ? act(name, params, mishap) : undefined;
    if (delayMs) await sleep(delayMs, undefined, { ref: false });
    if (until) await until;
    // The socket may have gone during the wait. Then the operation isn't performed at all, unless
    // it already was by `answerLast`.
    if (!isOpen()) return;

    const pushes: string[] = [];
    // Set only while `act` runs synchronously. With an await in between, pushes caused by other
    // calls would land in this call's list.
    heldBack = pushes;
    let outcome = early ?? act(name, params, mishap);
    heldBack = undefined;
    const sendPushes = () => {
      for (const text of loseAnswer ? [] : pushes.splice(0)) socket.send(text);
    };
    if (outcome instanceof Promise) {
      // An operation that goes on asynchronously has its pushes so far sent now, and later ones go
      // straight out. They may arrive before its answer.
      sendPushes();
      outcome = await outcome;
    }
    // The operation has taken effect, but its answer and the pushes held for it are discarded.
    if (loseAnswer) return connection.drop();
    send({ id, ...outcome });
    sendPushes();
  }

  socket.on('message', (data) => {
    const frame = readCall(String(data));
    if (!frame) return socket.close(MALFORMED);
    // Not awaited, so calls overlap: one that is delayed doesn't hold up the next frame.
    answer(frame.id, frame.call, frame.params).catch((error) => {
      fail(frame.call, error);
      connection.drop();
    });
  });
  socket.once('close', close);
  dropWhenSilent(socket);
  store.get(connections).add(connection);
  connection.push(RELAY_READY, undefined);
}
