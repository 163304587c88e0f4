/*
 * Checks the catalog's rules through its public index: client versions and contexts, payment
 * methods, offers, and product bindings. Tables of records run a schema on an input and name the
 * expected value, the expected issues as pairs of path and message, or just whether it is
 * accepted. The payment methods are checked with and without the device policy for the same
 * clients.
 */
import { describe, expect, it } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  getReportPaymentMethodsForContext,
  getReportPaymentProductBindingKey,
  isReportAppVersionAtLeast,
  normalizeReportPaymentProductBindingSelection,
  type ReportPaymentContext,
  reportAppVersionSchema,
  reportCatalogListQuerySchema,
  reportPurchaseOfferMatchesContext,
  reportPurchaseOfferSchema,
} from '.';

/**
 * The path is empty because the issue belongs to the version text itself, not to a field.
 */
const versionIssue = { issues: [['', 'Invalid semantic version'] as [string, string]] };

describe('clients', () => {
  // A complete, valid client; the records below change or leave out one part of it at a time.
  const client = {
    appVersion: '1.2.3',
    distributionChannel: 'google-play',
    market: 'ROW',
    platform: 'android',
  };
  // A query may name no client at all, and then only the locale is filled in. Once it names a part
  // of one, as with appVersion alone, the rest is required.
  checkRecords([
    ['a version', reportAppVersionSchema, ' 1.2.3-beta.1 ', { gives: '1.2.3-beta.1' }],
    ['a version with a letter', reportAppVersionSchema, 'v1.2.3', versionIssue],
    ['half a version', reportAppVersionSchema, '1.2', versionIssue],
    ['a version with its build', reportAppVersionSchema, '1.2.3+5', versionIssue],
    ['a client', reportCatalogListQuerySchema, client, { gives: { locale: 'en', ...client } }],
    ['anybody', reportCatalogListQuerySchema, {}, { gives: { locale: 'en' } }],
    ['half a client', reportCatalogListQuerySchema, { locale: 'en', appVersion: '1.2.3' }, 'refused'],
    ['an iPhone in the wrong store', reportCatalogListQuerySchema, { ...client, platform: 'ios' }, 'refused'],
  ]);

  it('compares versions by number', () => {
    // As text, '1.10.0' would sort before '1.9.9'; as numbers, 10 is above 9.
    expect(isReportAppVersionAtLeast('1.10.0', '1.9.9')).toBe(true);
    // A prerelease comes before the release with the same three numbers.
    expect(isReportAppVersionAtLeast('1.2.3-beta.1', '1.2.3')).toBe(false);
  });
});

describe('payment methods', () => {
  // The cast lets the table pass plain strings. The policy is left out here, so this context takes
  // the route by region and channel.
  const context = (platform: string, distributionChannel: string, market: string) =>
    ({ platform, distributionChannel, market }) as ReportPaymentContext;
  // The last two columns are the expected methods without and with the policy, coins left out. In
  // the development rows the first route resolves the channel and finds methods, while the policy
  // takes 'development' literally and finds none.
  it.each([
    ['ios', 'app-store', 'CN', 'apple', 'apple'],
    ['android', 'google-play', 'CN', 'google alipay wechat', 'google'],
    ['android', 'google-play', 'ROW', 'google', 'google'],
    ['android', 'china-android', 'CN', 'alipay wechat', 'google alipay wechat'],
    ['android', 'china-android', 'ROW', 'google alipay wechat', 'google alipay wechat'],
    ['ios', 'development', 'CN', 'apple', ''],
    ['android', 'development', 'CN', 'alipay wechat', ''],
    ['android', 'development', 'ROW', 'google', ''],
  ])('%s, %s, %s', (platform, channel, market, withoutPolicy, withPolicy) => {
    const client = context(platform, channel, market);
    const methods = (more = {}) => getReportPaymentMethodsForContext({ ...client, ...more }).join(' ');
    // Where a column is empty, trim removes the space that would be left after 'orlavo-coins'.
    expect(methods()).toBe(`orlavo-coins ${withoutPolicy}`.trim());
    expect(methods({ paymentCapabilityPolicy: 'device-v1' })).toBe(`orlavo-coins ${withPolicy}`.trim());
  });

  it('matches an offer by its market or its channel, if the client can pay', () => {
    const offer = { method: 'google' as const, targetMarkets: ['ROW' as const] };
    expect(reportPurchaseOfferMatchesContext(offer, context('android', 'google-play', 'ROW'))).toBe(true);
    // Google is among the methods of this client, as the table shows, so it is the market that
    // rules the offer out.
    expect(reportPurchaseOfferMatchesContext(offer, context('android', 'google-play', 'CN'))).toBe(false);
    // Here the market fits, but an iOS client cannot pay by Google.
    expect(reportPurchaseOfferMatchesContext(offer, context('ios', 'app-store', 'ROW'))).toBe(false);
  });
});

describe('offers', () => {
  // An active offer that meets every rule, so that each changed copy shows the issues of its
  // change.
  const google = {
    method: 'google',
    paymentProductKey: 'k1',
    reportId: 'r1',
    status: 'active',
    targetDistributionChannels: ['google-play'],
    targetMarkets: ['ROW'],
  };
  // A missing priceTier becomes 'normal', and one CN among the markets is enough to refuse Google.
  // An inactive offer may still lack its product key and its targets. The coins record keeps 'k1'
  // and loses its channels, which gives three issues, two of them on the channels.
  checkRecords([
    ['at Google', reportPurchaseOfferSchema, google, { gives: { ...google, priceTier: 'normal' } }],
    [
      'at Google in China',
      reportPurchaseOfferSchema,
      { ...google, targetMarkets: ['ROW', 'CN'] },
      { issues: [['targetMarkets', 'Google requires ROW market']] },
    ],
    [
      'not yet complete',
      reportPurchaseOfferSchema,
      { method: 'apple', reportId: 'r1', status: 'inactive' },
      'accepted',
    ],
    [
      'for coins, nowhere',
      reportPurchaseOfferSchema,
      { ...google, method: 'orlavo-coins', targetDistributionChannels: undefined },
      {
        issues: [
          ['targetDistributionChannels', 'Active offers require target distribution channels'],
          ['paymentProductKey', 'ORLAVO Coins offers cannot reference a payment product'],
          ['targetDistributionChannels', 'Invalid ORLAVO Coins channel'],
        ],
      },
    ],
    [
      'a market twice',
      reportPurchaseOfferSchema,
      { ...google, status: 'inactive', targetMarkets: ['CN', 'CN'] },
      { issues: [['targetMarkets', 'Values must be unique']] },
    ],
  ]);
});

describe('product bindings', () => {
  it('reads any stored form', () => {
    const none = { apple: null, cnProvider: null, google: null };
    expect(normalizeReportPaymentProductBindingSelection([])).toEqual(none);
    // The number becomes text, the blank key becomes null, and the null tier stays as a tier
    // without products.
    expect(normalizeReportPaymentProductBindingSelection({ apple: 123, google: ' ', first: null })).toEqual({
      ...none,
      apple: '123',
      first: none,
    });
    expect(() => normalizeReportPaymentProductBindingSelection({ apple: 'k', google: 'k' })).toThrow(
      'A payment product cannot be bound to multiple providers',
    );
  });

  it('has a first price only where one is set', () => {
    // No tier is stored, so the normal price uses the selection's own key, while the first price
    // finds nothing.
    const selection = normalizeReportPaymentProductBindingSelection({ cnProvider: 'k1' });
    expect(getReportPaymentProductBindingKey(selection, 'wechat')).toBe('k1');
    expect(getReportPaymentProductBindingKey(selection, 'wechat', 'first')).toBeNull();
    expect(getReportPaymentProductBindingKey(selection, 'orlavo-coins')).toBeNull();
  });
});
