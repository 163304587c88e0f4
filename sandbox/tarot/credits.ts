import {
  type CreateTarotPackOrderRequest,
  TAROT_BILLING_ERROR_BUSINESS_STATUS,
  type TarotBillingErrorCode,
  type TarotCreditPack,
  type TarotPackOrderListItem,
  type TarotPackOrderResponse,
  type TarotQuotaResponse,
} from '@orlavo/shared-types/tarot';
import { DAY_MS, HOUR_MS } from '../clock';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { chargeCoins } from '../wallet/ledger';

const READINGS_A_DAY = 3;
/** The day of the readings begins at midnight in Kuala Lumpur and Beijing. */
const OFFSET_MS = 8 * HOUR_MS;

/** One reading that was begun, and what it was taken from. */
interface Reading {
  operationId: string;
  /** The day whose allowance it took, or the purchase. */
  source: string;
  status: 'reserved' | 'committed' | 'released';
}

export interface Purchase {
  id: string;
  key: string;
  pack: TarotCreditPack;
  status: OrderStatus;
  createdAt: string;
}

interface Credits {
  readings: Reading[];
  purchases: Purchase[];
  failedOrders: Purchase[];
}

const pack = (displayOrder: number, creditQuantity: number, coinAmount: number): TarotCreditPack => ({
  packCode: `tarot-${creditQuantity}`,
  name: `${creditQuantity} tarot readings`,
  creditQuantity,
  validityType: 'permanent',
  expiresInDays: null,
  displayOrder,
  packVersion: 1,
  paymentMethod: 'orlavo_coin',
  coinAmount,
});

type OrderStatus = TarotPackOrderResponse['status'];

export const shop = shelf((): { packs: TarotCreditPack[]; nextStatus?: OrderStatus } => ({
  packs: [pack(1, 3, 90), pack(2, 10, 260), pack(3, 30, 690)],
}));

const creditsByPerson = shelf(() => new Map<string, Credits>());

function creditsOf(store: Store, personId: string): Credits {
  const credits = store.get(creditsByPerson).get(personId) ?? {
    readings: [],
    purchases: [],
    failedOrders: [],
  };
  store.get(creditsByPerson).set(personId, credits);
  return credits;
}

export const refuseBilling = (code: TarotBillingErrorCode, details: object = {}) =>
  new Refusal(409, code, code, { businessStatus: TAROT_BILLING_ERROR_BUSINESS_STATUS[code], ...details });

const businessDay = (store: Store) => Math.floor((store.clock.now() + OFFSET_MS) / DAY_MS);
const dayName = (day: number) => new Date(day * DAY_MS).toISOString().slice(0, 10);
const count = (readings: Reading[], source: string, status: Reading['status']) =>
  readings.filter((reading) => reading.source === source && reading.status === status).length;

export function usageOf({ readings }: Credits, { id, pack: { creditQuantity } }: Purchase) {
  const reserved = count(readings, id, 'reserved');
  const consumed = count(readings, id, 'committed');
  return { reserved, consumed, available: creditQuantity - reserved - consumed };
}

export function quotaOf(store: Store, personId: string): TarotQuotaResponse {
  const credits = creditsOf(store, personId);
  const day = businessDay(store);
  const reserved = count(credits.readings, dayName(day), 'reserved');
  const committed = count(credits.readings, dayName(day), 'committed');
  const daily = Math.max(0, READINGS_A_DAY - reserved - committed);
  const bought = credits.purchases.reduce((sum, purchase) => sum + usageOf(credits, purchase).available, 0);
  return {
    serverNow: store.clock.iso(),
    businessDate: dayName(day),
    nextResetAt: new Date((day + 1) * DAY_MS - OFFSET_MS).toISOString(),
    resolvedTier: 'standard',
    daily: { limit: READINGS_A_DAY, reserved, committed, available: daily },
    expiring: { available: 0 },
    permanent: { available: bought },
    totalAvailable: daily + bought,
    canStart: daily + bought > 0,
    enforcementMode: 'on',
  };
}

/** Sets one reading aside: one of the day first, then one that was bought. */
export function reserveReading(store: Store, personId: string, operationId: string) {
  const credits = creditsOf(store, personId);
  const known = credits.readings.find((reading) => reading.operationId === operationId);
  if (known) return { isReplay: true, reading: known };
  const { daily, businessDate, canStart } = quotaOf(store, personId);
  if (!canStart) throw refuseBilling('TAROT_QUOTA_EXHAUSTED');
  const bought = credits.purchases.find((purchase) => usageOf(credits, purchase).available > 0);
  const source = daily.available > 0 || !bought ? businessDate : bought.id;
  const reading: Reading = { operationId, source, status: 'reserved' };
  credits.readings.push(reading);
  return { isReplay: false, reading };
}

const moveReading = (status: Reading['status']) => (store: Store, personId: string, operationId: string) => {
  const reading = creditsOf(store, personId).readings.find((one) => one.operationId === operationId);
  if (reading?.status === 'reserved') reading.status = status;
  return reading;
};
/** Gives a reading back that was set aside and not used. */
export const releaseReading = moveReading('released');
export const commitReading = moveReading('committed');

/** Buys a pack with coins. The same key is the same purchase. */
export function buyPack(store: Store, person: Person, request: CreateTarotPackOrderRequest) {
  const { purchases, failedOrders } = creditsOf(store, person.id);
  const known = [...purchases, ...failedOrders].find(({ key }) => key === request.idempotencyKey);
  if (known && known.pack.packCode !== request.packCode)
    throw refuseBilling('TAROT_PURCHASE_IDEMPOTENCY_CONFLICT');
  if (known) return { isReplay: true, purchase: known };
  const chosen = store.get(shop).packs.find(({ packCode }) => packCode === request.packCode);
  if (!chosen) throw refuseBilling('TAROT_PACK_NOT_FOUND');
  if (chosen.packVersion !== request.packVersion) throw refuseBilling('TAROT_PACK_CHANGED');
  const charge = { coins: chosen.coinAmount, key: request.idempotencyKey, reason: 'tarot_pack' };
  const status = store.get(shop).nextStatus ?? 'completed';
  store.get(shop).nextStatus = undefined;
  if (status === 'completed')
    chargeCoins(store, person, charge, (shortage) =>
      refuseBilling('TAROT_INSUFFICIENT_ORLAVO_COINS', shortage),
    );
  const purchase: Purchase = {
    id: newId(),
    key: request.idempotencyKey,
    pack: chosen,
    status,
    createdAt: store.clock.iso(),
  };
  (status === 'completed' ? purchases : failedOrders).push(purchase);
  return { isReplay: false, purchase };
}

/** The packs that somebody bought, the latest first. */
export function packOrdersOf(store: Store, personId: string): TarotPackOrderListItem[] {
  const credits = creditsOf(store, personId);
  return credits.purchases.toReversed().map((purchase) => {
    const { reserved, consumed, available } = usageOf(credits, purchase);
    const { packCode, name, paymentMethod, coinAmount, creditQuantity } = purchase.pack;
    return {
      purchaseId: purchase.id,
      displayOrderNo: `OV${purchase.createdAt.replace(/\D/g, '')}`,
      packCode,
      packName: name,
      paymentMethod,
      usageStatus: available + reserved > 0 ? 'active' : 'exhausted',
      coinAmount,
      grantedQuantity: creditQuantity,
      availableQuantity: available,
      reservedQuantity: reserved,
      consumedQuantity: consumed,
      expiresAt: null,
      createdAt: purchase.createdAt,
      completedAt: purchase.createdAt,
    };
  });
}
