/*
 * Runs the native foreground service for as long as at least one holder wants it. Acquiring and
 * releasing only edit the set of holders and queue a change; the queue runs one change at a time
 * and compares what is wanted with what was last applied. A full stop goes round the queue, and
 * raises an epoch by which a start under way can tell that it was overtaken.
 */
import { subscribeAppActivity } from '@/platform/app-state';
import { foregroundService } from '@/platform/foreground-service';
import { logTrouble } from '../log';

const holders = new Set<symbol>();
let texts: { title?: string; description?: string } = {};
/**
 * True once a start was not refused; a refusal leaves it false, so that a later change tries
 * again.
 */
let isApplied = false;
let changes = Promise.resolve();
let stopEpoch = 0;
let endWatch: (() => void) | undefined;

/**
 * Without a service on this platform a start counts as refused and a stop as done.
 */
function withoutService(answer: boolean) {
  logTrouble('devices/foreground-service');
  return answer;
}

function stopWatching() {
  endWatch?.();
  endWatch = undefined;
}

export const startForegroundService = async (title?: string, description?: string): Promise<boolean> =>
  foregroundService ? foregroundService.startForegroundService(title, description) : withoutService(false);

/**
 * The queue passes false, to stop the service without dropping holders that may have come
 * meanwhile.
 */
export async function stopForegroundService(clearHolders = true): Promise<boolean> {
  if (clearHolders) {
    holders.clear();
    isApplied = false;
    stopEpoch++;
    stopWatching();
  }
  return foregroundService ? foregroundService.stopForegroundService() : withoutService(true);
}

async function applyChange() {
  // Read when the change runs, not when it was queued, so an acquire and a release in quick
  // succession may need no native call.
  const isWanted = holders.size > 0;
  if (isWanted === isApplied) return;
  const epoch = stopEpoch;
  const answer = await (isWanted
    ? startForegroundService(texts.title, texts.description)
    : stopForegroundService(false));
  if (answer === false) return;
  if (epoch === stopEpoch) isApplied = isWanted;
  // A full stop has overtaken this start.
  else if (isWanted) await stopForegroundService(false);
}

function queueChange() {
  // The catch keeps the chain alive; a rejected promise would block each later change.
  changes = changes.then(applyChange).catch(() => logTrouble('devices/foreground-service'));
}

/** Keeps the app alive in the background while anybody holds the service. Gives back the release. */
export function acquireForegroundService(title?: string, description?: string): () => void {
  const holder = Symbol();
  holders.add(holder);
  // A holder without texts keeps those given earlier.
  if (title || description) texts = { title, description };
  // The system refuses a start from the background.
  endWatch ??= subscribeAppActivity((activity) => {
    if (activity === 'active' && !isApplied) queueChange();
  });
  queueChange();

  return () => {
    // Makes a repeated release harmless.
    if (!holders.delete(holder)) return;
    if (holders.size === 0) stopWatching();
    queueChange();
  };
}

/** Settles when the changes queued so far have been applied. */
export const foregroundServiceIdle = (): Promise<void> => changes;
