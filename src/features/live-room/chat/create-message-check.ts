import { LIVE_ROOM_MESSAGE_VISIBILITY_LIMIT } from '@orlavo/shared-types/live-streaming';
import { type Clock, systemClock } from '@/core/time/clock';

const SPACING_MS = 600;
const SHORTEST_ROUND_MS = 2000;

interface MessageCheckPorts {
  /** The texts that may be on the screen. */
  getIds: () => string[];
  /** Answers which of these are hidden. */
  read: (ids: string[], signal: AbortSignal) => Promise<readonly string[]>;
  onChange: (hidden: ReadonlySet<string>) => void;
  clock?: Clock;
}

/** Asks again and again which of a room's messages the moderation has hidden, a hundred at a time. */
export function createMessageCheck({ getIds, read, onChange, clock = systemClock }: MessageCheckPorts) {
  let hidden: ReadonlySet<string> = new Set();
  let nextRequestAt = 0;

  async function readAll(ids: string[], signal: AbortSignal) {
    const found: string[] = [];
    for (let start = 0; start < ids.length; start += LIVE_ROOM_MESSAGE_VISIBILITY_LIMIT) {
      await clock.wait(Math.max(0, nextRequestAt - clock.now()), signal);
      nextRequestAt = clock.now() + SPACING_MS;
      found.push(...(await read(ids.slice(start, start + LIVE_ROOM_MESSAGE_VISIBILITY_LIMIT), signal)));
      if (signal.aborted) throw new Error('Cancelled');
    }
    return found;
  }

  /** Whatever fails leaves the last good answer as it was. */
  async function check(ids: string[], signal: AbortSignal) {
    const found = await readAll(ids, signal);
    const next = new Set([...hidden].filter((id) => !ids.includes(id)).concat(found));
    if (next.size === hidden.size && found.every((id) => hidden.has(id))) return;
    hidden = next;
    onChange(hidden);
  }

  async function run(signal: AbortSignal) {
    while (!signal.aborted) {
      const ids = getIds();
      const requests = Math.ceil(ids.length / LIVE_ROOM_MESSAGE_VISIBILITY_LIMIT);
      const nextRoundAt = clock.now() + Math.max(SHORTEST_ROUND_MS, requests * SPACING_MS);
      if (requests > 0) await check(ids, signal).catch(() => {});
      await clock.wait(Math.max(0, nextRoundAt - clock.now()), signal).catch(() => {});
    }
  }

  /** Begins at once. Gives back its own end. */
  return function start(): () => void {
    const end = new AbortController();
    void run(end.signal);
    return () => end.abort();
  };
}
