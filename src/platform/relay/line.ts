/*
 * Turns one socket into calls with answers. A call gets the next id and waits in a map until a
 * frame with that id, its time limit, a failed send or the end of the socket settles it. Calls are
 * refused until the server's ready frame has come, so callers await `ready` first. Pushes go
 * straight to `onPush`.
 */
import {
  RELAY_CODE,
  RELAY_READY,
  type RelayAnswer,
  type RelayPushKey,
  relayServerFrameSchema,
} from '@orlavo/shared-types/relay';
import type { Clock } from '@/core/time/clock';

const OPENING_LIMIT_MS = 10_000;
// Callers wait for up to 90 seconds, and tell their own time-out from a refusal.
const ANSWER_LIMIT_MS = 95_000;

export const DISCONNECTED: RelayAnswer = { code: RELAY_CODE.disconnected, message: 'Not connected' };
const NO_ANSWER: RelayAnswer = { code: RELAY_CODE.noAnswer, message: 'No answer' };

export type Socket = Pick<WebSocket, 'send' | 'close' | 'onmessage' | 'onclose' | 'onerror'>;

interface LineEvents {
  onPush(key: RelayPushKey, value: unknown): void;
  onEnd(): void;
}

function readFrame(text: unknown) {
  try {
    return relayServerFrameSchema.parse(JSON.parse(String(text)));
  } catch {
    return undefined;
  }
}

export type Line = ReturnType<typeof openLine>;

/** One socket from its opening to its end. Every call on it settles. */
export function openLine(socket: Socket, clock: Clock, { onPush, onEnd }: LineEvents) {
  const waiting = new Map<number, (answer: RelayAnswer) => void>();
  let lastId = 0;
  let hasEnded = false;
  let isReady = false;
  let settleReady: (isReady: boolean) => void;
  const ready = new Promise<boolean>((resolve) => {
    settleReady = resolve;
  });
  const cancelOpeningLimit = clock.at(clock.now() + OPENING_LIMIT_MS, end);

  function end() {
    // Closing the socket fires `onclose`, which leads back here. The guard keeps `onEnd` to a
    // single call.
    if (hasEnded) return;
    hasEnded = true;
    cancelOpeningLimit();
    socket.close();
    settleReady(false);
    // Each settle removes its own entry during the loop, which a Map allows.
    for (const settle of waiting.values()) settle(DISCONNECTED);
    onEnd();
  }

  socket.onclose = end;
  socket.onerror = end;
  socket.onmessage = ({ data }) => {
    // Frames that still arrive after the end are dropped, like unreadable ones.
    const frame = hasEnded ? undefined : readFrame(data);
    if (!frame) return;
    // An answer that comes after its limit finds no entry and is ignored.
    if ('id' in frame)
      return waiting.get(frame.id)?.({ code: frame.code, message: frame.message, data: frame.data });
    if (frame.push !== RELAY_READY) return onPush(frame.push, frame.value);
    isReady = true;
    cancelOpeningLimit();
    settleReady(true);
  };

  const call = (name: string, params?: unknown) =>
    new Promise<RelayAnswer>((resolve) => {
      if (hasEnded || !isReady) return resolve(DISCONNECTED);
      const id = ++lastId;
      const cancelLimit = clock.at(clock.now() + ANSWER_LIMIT_MS, () => settle(NO_ANSWER));
      function settle(answer: RelayAnswer) {
        cancelLimit();
        waiting.delete(id);
        resolve(answer);
      }
      // Entered before sending, so that a throwing `send` can settle and clean up the same way.
      waiting.set(id, settle);
      try {
        socket.send(JSON.stringify({ id, call: name, params }));
      } catch (error) {
        settle({ code: RELAY_CODE.invalid, message: String(error) });
      }
    });

  return { ready, call, end };
}
