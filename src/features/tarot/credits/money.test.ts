import { expect, test } from 'vitest';
import { openSandbox } from '@/services/testing/sandbox';
import { CHEN } from '../../../../sandbox/people/seed';
import { buyTarotPack } from './tarot-credits.service';

const PHONE = CHEN.phoneNumber;

test('a pack whose answer was lost is paid once, and again when its readings are used up', async () => {
  const { sandbox } = await openSandbox(CHEN);
  const pack = { packCode: 'tarot-10', packVersion: 1 };
  sandbox.setCoins(PHONE, 1000);
  sandbox.spendTarotReadings(PHONE);
  sandbox.next('POST /chat/tarot/pack-orders', { actFirst: true, status: 500, times: 2 });
  await expect(buyTarotPack(pack)).rejects.toThrow();
  await expect(buyTarotPack(pack)).rejects.toThrow();
  expect(sandbox.coinsOf(PHONE)).toBe(740);

  sandbox.spendTarotReadings(PHONE);
  expect(await buyTarotPack(pack)).toMatchObject({ quota: { totalAvailable: 10 } });
  expect(sandbox.coinsOf(PHONE)).toBe(480);
});
