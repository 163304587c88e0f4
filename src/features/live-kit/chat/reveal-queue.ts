import type { Clock } from '@/core/time/clock';
import { MAX_DISPLAYED_BARRAGE_MESSAGES } from './barrage-visibility';

/** Within this time, all that waits should have been shown. */
const WINDOW_MS = 2400;
const SHORTEST_STEP_MS = 80;
const LONGEST_STEP_MS = 300;
const MOST_ROWS_IN_STEP = 3;
/** Whatever comes so soon after the opening belongs to it. */
const OPENING_MS = 1000;

/** How long to wait before the next rows, and how many they are. */
export function messageRevealStep(waiting: number): { delayMs: number; count: number } {
  if (waiting <= 0) return { delayMs: 0, count: 0 };
  const delayMs = Math.min(Math.max(Math.floor(WINDOW_MS / waiting), SHORTEST_STEP_MS), LONGEST_STEP_MS);
  const count = Math.ceil(waiting / Math.floor(WINDOW_MS / delayMs));
  return { delayMs, count: Math.min(count, MOST_ROWS_IN_STEP) };
}

/** By their keys, oldest first. */
type Rows<Row> = Map<string, Row>;

interface Stream<Row> {
  scope: string;
  /** What the chat held before. */
  source: Rows<Row>;
  revealed: Rows<Row>;
  waiting: Rows<Row>;
  openedAt: number;
  lastStepAt: number;
  stopTimer?: () => void;
}

const latest = <Row>(rows: Rows<Row>): Rows<Row> => new Map([...rows].slice(-MAX_DISPLAYED_BARRAGE_MESSAGES));

/** Lets the rows of a chat appear at a pace at which they can be read. A row once shown stays until newer ones push it out. */
export function createRevealQueue<Row>(clock: Clock, onReveal: () => void) {
  let stream: Stream<Row> | undefined;

  function open(scope: string, rows: Rows<Row>): Stream<Row> {
    stream?.stopTimer?.();
    return {
      scope,
      source: rows,
      revealed: latest(rows),
      waiting: new Map(),
      openedAt: clock.now(),
      lastStepAt: Number.NEGATIVE_INFINITY,
    };
  }

  function reveal(from: Stream<Row>, count: number) {
    for (const [key, row] of [...from.waiting].slice(0, count)) {
      from.waiting.delete(key);
      from.revealed.set(key, row);
    }
    from.revealed = latest(from.revealed);
    from.lastStepAt = clock.now();
    onReveal();
  }

  const revealStep = (from: Stream<Row>) => reveal(from, messageRevealStep(from.waiting.size).count);

  return {
    /** What to show of the chat's rows now. */
    shownOf(scope: string, rows: Rows<Row>): Row[] {
      const revealed = stream?.scope === scope ? stream.revealed : latest(rows);
      return [...revealed].map(([key, row]) => rows.get(key) ?? row);
    },

    /** Takes the chat's rows in, once they have been shown as far as they may. */
    take(scope: string, rows: Rows<Row>) {
      if (stream?.scope !== scope) stream = open(scope, rows);
      const current = stream;
      for (const [key, row] of rows) {
        if (current.revealed.has(key)) current.revealed.set(key, row);
        else if (current.waiting.has(key) || !current.source.has(key)) current.waiting.set(key, row);
      }
      current.source = rows;
      if (current.stopTimer || current.waiting.size === 0) return;

      const now = clock.now();
      if (now - current.openedAt < OPENING_MS) reveal(current, current.waiting.size);
      else if (now - current.lastStepAt >= LONGEST_STEP_MS) revealStep(current);
      else {
        current.stopTimer = clock.at(now + messageRevealStep(current.waiting.size).delayMs, () => {
          current.stopTimer = undefined;
          revealStep(current);
        });
      }
    },

    close() {
      stream?.stopTimer?.();
      stream = undefined;
    },
  };
}
