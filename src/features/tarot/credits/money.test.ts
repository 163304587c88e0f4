/*
 * Buys packs against a sandbox and checks the coins left, since a wrong charge shows there even
 * when the answer looks right. Each test opens its own sandbox and sets the balance to 1000 first.
 */
import { expect, test } from 'vitest';
import { openSandbox } from '@/services/testing/sandbox';
import { CHEN } from '../../../../sandbox/people/seed';
import { MIDDLE_PACK } from '../../../../sandbox/tarot/shop';
import { buyTarotPack } from './tarot-credits.service';

const PHONE = CHEN.phoneNumber;
const { packCode, packVersion, coinAmount } = MIDDLE_PACK;
const pack = { packCode, packVersion };

test('a pack whose answer was lost is paid once, and again when its readings are used up', async () => {
  const { sandbox } = await openSandbox(CHEN);
  sandbox.setCoins(PHONE, 1000);
  sandbox.spendTarotReadings(PHONE);
  sandbox.next('POST /chat/tarot/pack-orders', { actFirst: true, status: 500, times: 2 });
  await expect(buyTarotPack(pack)).rejects.toThrow();
  await expect(buyTarotPack(pack)).rejects.toThrow();
  // Two failed calls took one price: the second call settled the first purchase.
  expect(sandbox.coinsOf(PHONE)).toBe(1000 - coinAmount);

  sandbox.spendTarotReadings(PHONE);
  // The settled purchase has no readings left, so this call orders once more and pays a second
  // price.
  expect(await buyTarotPack(pack)).toMatchObject({ quota: { totalAvailable: 10 } });
  expect(sandbox.coinsOf(PHONE)).toBe(1000 - 2 * coinAmount);
});

test('who still sees the old price of a pack is not charged the new one', async () => {
  const { sandbox } = await openSandbox(CHEN);
  sandbox.setCoins(PHONE, 1000);
  sandbox.repriceTarotPack(packCode, coinAmount + 10);
  await expect(buyTarotPack(pack)).rejects.toThrow('TAROT_PACK_CHANGED');
  expect(sandbox.coinsOf(PHONE)).toBe(1000);
  await buyTarotPack({ packCode, packVersion: packVersion + 1 });
  // The new price is coinAmount + 10, and 1000 - (coinAmount + 10) is 990 - coinAmount.
  expect(sandbox.coinsOf(PHONE)).toBe(990 - coinAmount);
});
