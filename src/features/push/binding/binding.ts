/*
 * Ties this device's push registration to the signed-in user, and unties it when that user goes.
 * The exported calls run their work one at a time through a shared promise chain, because they
 * change the same plugin, stored binding and queue of unbinds. An unbind is stored before it is
 * sent, and a registration first sends what is still queued. The tokens kept in memory tell
 * whether the current session has already been announced and bound.
 */
import { livePushAndroidPackageIdSchema } from '@orlavo/shared-types/live-streaming';
import { getErrorStatus } from '@/core/failure';
import { DAY_MS } from '@/core/time/duration';
import { appInfo } from '@/platform/app-info';
import { getImPush } from '@/platform/push/delivery';
import { getCurrentAppSessionKey, getUserId } from '@/store/auth.store';
import { ensurePushNotificationPermission } from '../device/permission';
import {
  binding,
  readPendingUnbinds,
  type TimPushPendingUnbind,
  writePendingUnbinds,
} from './binding-records';
import {
  registerLivePushCapabilities,
  registerLivePushDevice,
  unregisterLivePushDevice,
} from './live-push.service';
import { readRegistrationId, registerPlugin, unregisterPlugin } from './plugin-calls';

const BINDING_LIFETIME_MS = DAY_MS;
// The token is dead or the device unknown: asking again would change nothing.
const FINAL_STATUSES: unknown[] = [401, 403, 404];

/**
 * The last turn, with its failure swallowed.
 */
let chain: Promise<unknown> = Promise.resolve();
let isPluginRegistered = false;
/**
 * Held in memory only, so the first registration after a start goes to the server even if the
 * stored binding still fits.
 */
let boundToken = '';
let capabilityToken = '';

/**
 * The caller gets the failure, while the chain goes on without it. Work that awaits another inTurn
 * call would wait for itself, which is why register calls sendPendingUnbinds directly.
 */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = chain.then(work);
  chain = turn.catch(() => {});
  return turn;
}

type Device = Pick<TimPushPendingUnbind, 'userId' | 'registrationId'>;

const isSame = (one: Device | undefined, other: Device) =>
  one?.userId === other.userId && one.registrationId === other.registrationId;

const unbindsBut = (device: Device) => readPendingUnbinds().filter((entry) => !isSame(entry, device));

/**
 * A final status counts as success; other failures are thrown so that the entry stays queued.
 */
async function unbindOnServer({ registrationId, accessToken }: TimPushPendingUnbind) {
  await unregisterLivePushDevice({ registrationId }, accessToken).catch((error) => {
    if (!FINAL_STATUSES.includes(getErrorStatus(error))) throw error;
  });
}

/**
 * If the plugin fails or times out, both flags keep their values and the caller sees the
 * rejection.
 */
async function leavePlugin() {
  const plugin = getImPush();
  if (plugin) await unregisterPlugin(plugin);
  isPluginRegistered = false;
  boundToken = '';
}

/**
 * The binding is cleared only if it is still this device and user, as a newer one may have taken
 * its place.
 */
async function forget(device: Device) {
  if (isSame(binding.get(), device)) binding.set(null);
  await writePendingUnbinds(unbindsBut(device));
}

async function sendPendingUnbinds() {
  for (const entry of readPendingUnbinds()) {
    try {
      await unbindOnServer(entry);
      // Otherwise the plugin is the next user's by now.
      if ((getUserId() ?? entry.userId) === entry.userId) await leavePlugin();
      await forget(entry);
    } catch {
      // It stays queued.
    }
  }
}

function findPlugin() {
  try {
    const plugin = getImPush();
    const config = plugin?.getClientConfig();
    return plugin && config ? { plugin, config } : null;
  } catch {
    return null;
  }
}

/**
 * False means that binding isn't possible now; a rejection means that a step failed. User and
 * session can change during an await, so they are checked again along the way.
 */
async function register(locale: string | undefined): Promise<boolean> {
  const userId = getUserId();
  const token = userId && getCurrentAppSessionKey(userId);
  const packageId = livePushAndroidPackageIdSchema.safeParse(appInfo.applicationId).data;
  if (!userId || !token || !packageId || appInfo.platform !== 'android') return false;
  const hasLeft = () => getUserId() !== userId;

  // Announced once per session token. A failure throws before the next line, so the next attempt
  // announces again.
  if (capabilityToken !== token) await registerLivePushCapabilities(token);
  capabilityToken = token;
  if (getCurrentAppSessionKey(userId) !== token) return false;
  await sendPendingUnbinds();

  const found = findPlugin();
  if (!found || !(await ensurePushNotificationPermission()) || hasLeft()) return false;
  if (!isPluginRegistered) await registerPlugin(found.plugin, found.config);
  isPluginRegistered = true;
  const registrationId = (await readRegistrationId(found.plugin))?.trim();
  if (!registrationId || hasLeft()) return false;

  const held = binding.get();
  // All of these must hold to skip the server. A binding made 86,399,999 ms ago still counts, one
  // of 86,400,000 ms doesn't.
  const stillHolds =
    held?.businessNotifications &&
    isSame(held, { userId, registrationId }) &&
    boundToken === token &&
    held.packageId === packageId &&
    held.locale === locale &&
    Date.now() - held.boundAt < BINDING_LIFETIME_MS;
  if (stillHolds) return true;
  // The plugin has given the same user a new id, so the old one is unbound first. A failure there
  // doesn't hold up the new registration.
  if (held?.userId === userId && held.registrationId !== registrationId) {
    await unbindOnServer({ ...held, accessToken: token }).catch(() => {});
    if (hasLeft()) return false;
  }

  const device = { registrationId, packageId, businessNotifications: true as const };
  await registerLivePushDevice({ ...device, platform: 'android' }, token, locale);
  // An unbind still queued for this id, whoever it belonged to, would be aimed at the device just
  // registered.
  await writePendingUnbinds(readPendingUnbinds().filter((entry) => entry.registrationId !== registrationId));
  boundToken = token;
  binding.set({ ...device, userId, locale, boundAt: Date.now() });
  return true;
}

async function unregister(userId?: string, accessToken?: string) {
  const held = binding.get();
  if (!userId || !accessToken || held?.userId !== userId) return;
  const entry = { userId, registrationId: held.registrationId, accessToken };
  // Stored before the request, so that the entry and its token outlast an app that is closed
  // midway. An older entry for the same device is replaced.
  await writePendingUnbinds([...unbindsBut(entry), entry]);
  // Settled rather than awaited plainly, so that the plugin is left even when the server can't be
  // reached.
  const [server] = await Promise.allSettled([unbindOnServer(entry)]);
  const [plugin] = await Promise.allSettled([leavePlugin()]);
  if (server.status === 'rejected') throw server.reason;
  // If only the plugin failed, the entry stays queued without a rejection, and a later turn
  // repeats both steps.
  if (plugin.status === 'fulfilled') await forget(entry);
}

/** Answers whether this device gets the signed-in user's pushes. Rejects when it is worth trying again. */
export const registerTimPushLiveReminderForCurrentUser = (locale?: string): Promise<boolean> =>
  inTurn(() => register(locale?.trim() || undefined));

/** What the server doesn't hear stays queued, and is sent before the next registration. */
export const unregisterTimPushLiveReminderForUser = (userId?: string, accessToken?: string): Promise<void> =>
  inTurn(() => unregister(userId, accessToken));

/** Waits for no registration that has nothing to do with them: the system may be asking for its permission. */
export const retryPendingTimPushLiveReminderUnbinds = async (): Promise<void> => {
  if (readPendingUnbinds().length > 0) await inTurn(sendPendingUnbinds);
};
