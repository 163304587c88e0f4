/**
 * Writes the party room's log lines to the console under one tag, with user ids shortened. Debug
 * lines are limited per event name and second; warnings and errors are not.
 */
const TAG = '[voice-room][debug]';

/**
 * An id of ten characters such as abcdefghij becomes abcd...ghij; up to eight characters stay
 * whole.
 */
const shorten = (id: string) => (id.length > 8 ? `${id.slice(0, 4)}...${id.slice(-4)}` : id);

const withShortUserIds = (details: object) =>
  Object.fromEntries(
    Object.entries(details).map(([name, value]) => [
      name,
      typeof value === 'string' && /userId$/i.test(name) ? shorten(value) : value,
    ]),
  );

const LINES_PER_SECOND = 5;
const lines = new Map<string, { second: number; count: number }>();

/** In a crowded room the same thing happens a hundred times a second. */
function isWorthALine(event: string): boolean {
  const second = Math.floor(Date.now() / 1000);
  const held = lines.get(event);
  // Starts at 1 again in each new second, so the sixth line of an event within one second is the
  // first to be dropped.
  const count = held?.second === second ? held.count + 1 : 1;
  lines.set(event, { second, count });
  return count <= LINES_PER_SECOND;
}

/** `logVoiceRoomDebug('join:request:start', { roomId })`. Never give it a token, a signature or an envelope. */
export function logVoiceRoomDebug(event: string, details: object = {}): void {
  if (!isWorthALine(event)) return;
  console.info(`${TAG} ${event}`, withShortUserIds(details));
}

export function logVoiceRoomWarning(event: string, details: object = {}): void {
  console.warn(`${TAG} ${event}`, withShortUserIds(details));
}

export function logVoiceRoomError(event: string, error: unknown, context: object = {}): void {
  // The message and stack of an Error are not enumerable, so Object.entries would miss them unless
  // they are copied out.
  const failure =
    error instanceof Error ? { message: error.message, name: error.name, stack: error.stack } : { error };
  logVoiceRoomWarning(event, { ...context, ...failure });
}
