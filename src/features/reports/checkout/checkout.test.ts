import { describe, expect, it } from 'vitest';
import type { Translate } from '@/i18n';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { reconcileReportProfileSelection, toggleReportProfileSelection } from './profile-selection';
import { quoteReport, type Terms } from './quote';

describe('a selection of profiles', () => {
  it('drops repeats, strangers and what is too much, and is otherwise left alone', () => {
    expect(reconcileReportProfileSelection([...'axbac'], [...'abc'], 2)).toEqual(['a', 'b']);
    const valid = ['b', 'a'];
    expect(reconcileReportProfileSelection(valid, [...'abc'], 2)).toBe(valid);
  });

  it.each([
    ['a', 'b', 1, 'b'],
    ['a', 'a', 1, 'a'],
    ['a', 'b', 1.5, 'b'],
    ['a', 'a', 2, ''],
    ['a', 'b', 2, 'ab'],
    ['ab', 'c', 2, 'bc'],
  ])('%s, with %s tapped and room for %d, becomes "%s"', (before, tapped, count, after) => {
    expect(toggleReportProfileSelection([...before], tapped, count).join('')).toBe(after);
  });
});

describe('the price of a report', () => {
  const t = ((key: string) => key) as Translate<'reports'>;
  const report = { reportType: 'love_2026', priceCoins: 300 } as ReportCatalogItem;
  const portrait = {
    ...report,
    reportType: 'soulmate_portrait',
    firstDiscountAvailable: true,
    firstDiscountPriceCoins: 200,
  };
  const inYuan = {
    ...report,
    purchaseOptions: [{ method: 'alipay', amountMinor: 680 }],
  } as ReportCatalogItem;
  const usual: Terms = {
    item: report,
    method: 'orlavo-coins',
    benefit: 'unavailable',
    availableCoins: 199,
    storePrice: { displayPrice: null, isLoading: false },
  };

  it.each<[string, Partial<Terms>, object]>([
    [
      'is never free for a portrait',
      { item: portrait, benefit: 'available' },
      { text: '200', struckCoins: 300, isShort: true, isPayable: false },
    ],
    ['takes the last coin', { item: portrait, availableCoins: 200 }, { priceCoins: 200, isPayable: true }],
    [
      'is free for a newcomer without coins',
      { benefit: 'available' },
      { paymentMethod: 'new-user-benefit', isPayable: true },
    ],
    [
      'waits until it is known who is a newcomer',
      { benefit: 'unresolved', availableCoins: 300 },
      { text: 'purchase.unavailable', isPayable: false },
    ],
    [
      'claims no shortage of an unknown balance',
      { availableCoins: null },
      { isShort: false, isPayable: true },
    ],
    [
      'needs the store’s own price',
      { method: 'google' },
      { text: 'purchase.nativePriceUnavailable', isPayable: false },
    ],
    [
      'is in yuan for a wallet',
      { item: inYuan, method: 'alipay' },
      { text: '¥6.80', isInCoins: false, isPayable: true },
    ],
  ])('%s', (_, terms, quote) => {
    expect(quoteReport({ ...usual, ...terms }, t)).toMatchObject(quote);
  });
});
