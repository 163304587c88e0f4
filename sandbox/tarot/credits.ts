/*
 * Decides whether somebody may begin a tarot reading and what it is taken from. No balance is
 * stored: `quotaOf` counts the readings and purchases of the account anew, so changing a reading's
 * status is enough to use or return a credit. A reading starts as reserved and moves once, to
 * committed, released or expired. `reserveUsage` and `releaseUsage` wrap the plain steps with a
 * question, a deadline and refusals, and report whether the call was a repeat.
 */
import type {
  CreateTarotUsageOperationRequest,
  CreateTarotUsageOperationResponse,
  ReleaseTarotUsageOperationResponse,
  TarotQuotaResponse,
} from '@orlavo/shared-types/tarot';
import { DAY_MS, MINUTE_MS, SERVER_DAY_OFFSET_MS } from '../clock';
import type { Store } from '../store';
import { accountOf, countReadings, grantsOf, type Reading } from './account';
import { refuseBilling, shop } from './shop';

const READINGS_A_DAY = 3;
const RESERVED_MS = 15 * MINUTE_MS;

export function quotaOf(store: Store, personId: string): TarotQuotaResponse {
  const account = accountOf(store, personId);
  // The day is counted in the server's own time. Its date also serves as the `source` of readings
  // taken from the daily allowance, so a new day starts at zero without any reset. The next reset
  // is the following midnight, shifted back by the offset to get UTC.
  const day = store.clock.day();
  const businessDate = new Date(day * DAY_MS).toISOString().slice(0, 10);
  const reserved = countReadings(account, businessDate, 'reserved');
  const committed = countReadings(account, businessDate, 'committed');
  const daily = Math.max(0, READINGS_A_DAY - reserved - committed);
  const bought = { expiring: 0, permanent: 0 };
  // The validity type of a pack must be one of the two keys above. Expired packs add 0.
  for (const { pack, available } of grantsOf(store, account)) bought[pack.validityType] += available;
  const totalAvailable = daily + bought.expiring + bought.permanent;
  const { enforcementMode, enforcedIds } = store.get(shop);
  // Modes other than "on" and "allowlist" still count readings but don't stop anybody.
  const isEnforced =
    enforcementMode === 'allowlist' ? enforcedIds.includes(personId) : enforcementMode === 'on';
  return {
    serverNow: store.clock.iso(),
    businessDate,
    nextResetAt: new Date((day + 1) * DAY_MS - SERVER_DAY_OFFSET_MS).toISOString(),
    resolvedTier: 'standard',
    daily: { limit: READINGS_A_DAY, reserved, committed, available: daily },
    expiring: { available: bought.expiring },
    permanent: { available: bought.permanent },
    totalAvailable,
    canStart: totalAvailable > 0 || !isEnforced,
    enforcementMode,
  };
}

/**
 * Goes through `accountOf`, so an overdue reservation is already marked expired when it is found.
 */
const findReading = (store: Store, personId: string, operationId: string) =>
  accountOf(store, personId).readings.find((reading) => reading.operationId === operationId);

/** Sets one reading aside: one of the day first, then one that would expire, then one that wouldn't. */
export function reserveReading(store: Store, personId: string, operationId: string): Reading {
  const known = findReading(store, personId, operationId);
  // The same operation never takes a second credit. The reading is returned whatever its status,
  // so a caller that needs it still reserved has to check.
  if (known) return known;
  const { daily, businessDate, canStart, enforcementMode } = quotaOf(store, personId);
  if (!canStart) throw refuseBilling('TAROT_QUOTA_EXHAUSTED');
  const account = accountOf(store, personId);
  const grants = grantsOf(store, account).filter(({ available }) => available > 0);
  // Grants come oldest first, so this is the oldest purchase with an end date, or else the oldest
  // lasting one.
  const grant = grants.find(({ endsAt }) => endsAt !== null) ?? grants[0];
  const reading: Reading = { operationId, status: 'reserved' };
  // With the mode off, the source stays empty and the reading counts against nothing. It is also
  // empty when the day and the packs are used up but the quota isn't enforced.
  if (enforcementMode !== 'off') reading.source = daily.available > 0 ? businessDate : grant?.id;
  account.readings.push(reading);
  return reading;
}

/**
 * Only a reserved reading moves. Unknown ids and readings already settled are passed over
 * silently, so a release can't return a credit that was used.
 */
const moveReading = (status: Reading['status']) => (store: Store, personId: string, operationId: string) => {
  const reading = findReading(store, personId, operationId);
  if (reading?.status === 'reserved') reading.status = status;
};
/** Gives a reading back that was set aside and not used. */
export const releaseReading = moveReading('released');
export const commitReading = moveReading('committed');

const questionOf = ({ conversationId, spreadId, topicId }: CreateTarotUsageOperationRequest) =>
  `${conversationId} ${spreadId} ${topicId}`;

/** Refuses unless the reservation still stands, and for this question. */
export function checkUsage(store: Store, personId: string, request: CreateTarotUsageOperationRequest) {
  // The question is compared before the committed and expired states, so a wrong question is
  // reported as a conflict even then. A reading without terms conflicts as well.
  const { status, terms } = findReading(store, personId, request.operationId) ?? {};
  if (!status || status === 'released') throw refuseBilling('TAROT_USAGE_NOT_FOUND');
  if (terms?.question !== questionOf(request)) throw refuseBilling('TAROT_USAGE_CONTEXT_CONFLICT');
  if (status === 'committed') throw refuseBilling('TAROT_USAGE_ALREADY_COMMITTED');
  if (status === 'expired') throw refuseBilling('TAROT_USAGE_RESERVATION_EXPIRED');
}

export function reserveUsage(
  store: Store,
  personId: string,
  request: CreateTarotUsageOperationRequest,
): CreateTarotUsageOperationResponse {
  const { operationId } = request;
  // Looked up before reserving, because afterwards the reading exists in either case. The check
  // must also come first, as `reserveReading` would hand back a released or expired reading.
  const idempotentReplay = findReading(store, personId, operationId) !== undefined;
  if (idempotentReplay) checkUsage(store, personId, request);
  const reading = reserveReading(store, personId, operationId);
  // A repeat keeps the first deadline: reserved at 12:00 and repeated at 12:10, it still ends at
  // 12:15.
  reading.terms ??= { question: questionOf(request), endsAt: store.clock.now() + RESERVED_MS };
  // A source is either a date or the id of a purchase, so looking among the purchases tells them
  // apart.
  const isBought = accountOf(store, personId).purchases.some(({ id }) => id === reading.source);
  return {
    operationId,
    status: 'reserved',
    reservationExpiresAt: new Date(reading.terms.endsAt).toISOString(),
    allocationSource: isBought ? 'grant' : reading.source ? 'daily' : 'none',
    quota: quotaOf(store, personId),
    idempotentReplay,
  };
}

export function releaseUsage(
  store: Store,
  personId: string,
  operationId: string,
): ReleaseTarotUsageOperationResponse {
  // Remembered before the release, which would make a first call and a repeat look alike. An
  // expired reservation isn't refused, but it stays expired.
  const before = findReading(store, personId, operationId)?.status;
  if (!before) throw refuseBilling('TAROT_USAGE_NOT_FOUND');
  if (before === 'committed') throw refuseBilling('TAROT_USAGE_ALREADY_COMMITTED');
  releaseReading(store, personId, operationId);
  return {
    operationId,
    status: before === 'expired' ? 'expired' : 'released',
    quota: quotaOf(store, personId),
    idempotentReplay: before === 'released',
  };
}
