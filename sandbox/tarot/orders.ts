/*
 * Sells packs of readings for coins and lists what was bought. `buyPack` looks for an earlier
 * purchase with the same key, then checks the offer, charges the wallet and records the purchase
 * in the account. The list is derived from the grants, so it holds completed purchases only and
 * its amounts follow the current state of the readings.
 */
import type { CreateTarotPackOrderRequest, TarotPackOrderListItem } from '@orlavo/shared-types/tarot';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { chargeCoins } from '../wallet/ledger';
import { accountOf, grantsOf, type Purchase } from './account';
import { refuseBilling, shop } from './shop';

/** Buys a pack with coins. The same key is the same purchase. */
export function buyPack(store: Store, person: Person, request: CreateTarotPackOrderRequest) {
  const { idempotencyKey: key, packCode, packVersion } = request;
  const { purchases } = accountOf(store, person.id);
  const known = purchases.find((purchase) => purchase.key === key);
  if (known && known.pack.packCode !== packCode) throw refuseBilling('TAROT_PURCHASE_IDEMPOTENCY_CONFLICT');
  // A repeat returns before the shop and the wallet are touched, so it costs nothing and works
  // even if the pack is no longer offered.
  if (known) return { isReplay: true, purchase: known };

  // A preset status holds for one new purchase: it is read and then cleared, even if that purchase
  // is refused further down.
  const { packs, nextStatus: status = 'completed' } = store.get(shop);
  store.get(shop).nextStatus = undefined;
  const pack = packs.find((offered) => offered.packCode === packCode);
  if (!pack) throw refuseBilling('TAROT_PACK_NOT_FOUND');
  // The buyer names the version they saw, so a pack that has changed since isn't sold under the
  // old terms.
  if (pack.packVersion !== packVersion) throw refuseBilling('TAROT_PACK_CHANGED');
  const payment = { key: `tarot-pack:${key}`, reason: 'tarot_pack', coins: pack.coinAmount };
  // Another status is recorded without a charge, and `grantsOf` gives no readings for it.
  if (status === 'completed')
    chargeCoins(store, person, payment, (shortage) =>
      refuseBilling('TAROT_INSUFFICIENT_ORLAVO_COINS', shortage),
    );
  // Recorded after the charge, so if charging throws, no purchase remains and the same key can be
  // tried again.
  const purchase: Purchase = { id: newId(), key, pack, status, createdAt: store.clock.iso() };
  purchases.push(purchase);
  return { isReplay: false, purchase };
}

/** The packs that somebody bought, the latest first. */
export const packOrdersOf = (store: Store, personId: string): TarotPackOrderListItem[] =>
  grantsOf(store, accountOf(store, personId))
    .toReversed()
    .map(({ id, pack, createdAt, endsAt, available, reserved, consumed }) => ({
      purchaseId: id,
      displayOrderNo: `OV${createdAt.replace(/\D/g, '')}`,
      packCode: pack.packCode,
      packName: pack.name,
      paymentMethod: pack.paymentMethod,
      usageStatus: available + reserved > 0 ? 'active' : 'exhausted',
      coinAmount: pack.coinAmount,
      grantedQuantity: pack.creditQuantity,
      availableQuantity: available,
      reservedQuantity: reserved,
      consumedQuantity: consumed,
      expiresAt: endsAt === null ? null : new Date(endsAt).toISOString(),
      createdAt,
      completedAt: createdAt,
    }));
