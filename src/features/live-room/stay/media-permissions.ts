/*
 * Gets the microphone, and on request the camera, allowed by the system, and answers whether the
 * asker may go on. Requests pass through one queue, and callers wanting the same device while it
 * is pending share an answer. A shared request goes on as long as one of its callers is still
 * there, but a caller's own wish is tested again at the end.
 */
import { isAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';
import type { DeviceKind } from '@/platform/media';
import { getMediaPermission, requestMediaPermission } from '@/platform/media/permissions';

const LONGEST_ABSENCE_MS = 5000;

type IsWanted = () => boolean;

/** The system's dialog takes the app out of the foreground for a moment. */
function untilActive(isWanted: IsWanted): Promise<boolean> {
  if (!isWanted() || isAppActive()) return Promise.resolve(isWanted());
  return new Promise((resolve) => {
    function settle(isBack: boolean) {
      unsubscribe();
      disarm();
      resolve(isBack);
    }
    const disarm = systemClock.at(systemClock.now() + LONGEST_ABSENCE_MS, () => settle(false));
    const unsubscribe = subscribeAppActivity(() => {
      if (!isWanted()) settle(false);
      else if (isAppActive()) settle(true);
    });
  });
}

async function ensure(kind: DeviceKind, isWanted: IsWanted): Promise<boolean> {
  if (!(await untilActive(isWanted))) return false;
  const held = await getMediaPermission(kind);
  if (!isWanted()) return false;
  // A value other than denied is taken as it is, so blocked ends in false without a dialog.
  const permission = held === 'denied' ? await requestMediaPermission(kind) : held;
  return permission === 'granted' && untilActive(isWanted);
}

/** The system shows one dialog at a time. */
let queue: Promise<unknown> = Promise.resolve();
const running = new Map<DeviceKind, { callers: Set<IsWanted>; answer: Promise<boolean> }>();

async function ask(kind: DeviceKind, isWanted: IsWanted): Promise<boolean> {
  if (!isWanted()) return false;
  let request = running.get(kind);
  if (!request) {
    const callers = new Set<IsWanted>();
    // The catch turns a failure into a refusal, which also keeps the queue from staying rejected
    // for later devices.
    const answer = queue
      .then(() => ensure(kind, () => [...callers].some((isCallerThere) => isCallerThere())))
      .catch(() => false)
      .finally(() => running.delete(kind));
    queue = answer;
    request = { callers, answer };
    running.set(kind, request);
  }
  // Added in the same tick, before the queued step can run and find an empty set, which would
  // count as nobody there.
  request.callers.add(isWanted);
  return (await request.answer) && isWanted();
}

/** What somebody must allow before they are heard, or seen. False also when they are no longer there. */
export async function requestTencentMediaPermissions(
  withCamera: boolean,
  isCurrent: IsWanted,
): Promise<boolean> {
  // An inactive app still counts as wanting the device, since the dialog itself can cause that
  // state. Going to the background ends the wish.
  const isWanted = () => isCurrent() && getAppActivity() !== 'background';
  if (!(await ask('microphone', isWanted))) return false;
  return withCamera ? ask('camera', isWanted) : isWanted();
}
