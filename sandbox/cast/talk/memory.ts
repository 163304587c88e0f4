import type { Translated } from '../../languages';
import { shelf } from '../../store';

const REST_MS = 30 * 60_000;

/** What the cast have said, in whichever room: whoever goes from one to another doesn't hear the same. */
export function createMemory(now: () => number) {
  // In the order in which the lines were last said.
  const saidAt = new Map<Translated, number>();
  const isRecent = (line: Translated) => now() - (saidAt.get(line) ?? Number.NEGATIVE_INFINITY) < REST_MS;

  /** The line that hasn't been heard for longest. */
  function next(lines: readonly Translated[]): Translated | undefined {
    const line =
      lines.find((one) => !saidAt.has(one)) ?? [...saidAt.keys()].find((one) => lines.includes(one));
    if (!line) return undefined;
    saidAt.delete(line);
    saidAt.set(line, now());
    return line;
  }

  return {
    next,
    /** Nothing, rather than what was said a while ago. */
    nextRested: (lines: readonly Translated[]) => next(lines.filter((line) => !isRecent(line))),
    isSpent: (lines: readonly Translated[]) => lines.every(isRecent),
  };
}

export type Memory = ReturnType<typeof createMemory>;

export const castMemory = shelf(({ clock }) => createMemory(() => clock.now()));
