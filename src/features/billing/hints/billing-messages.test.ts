/*
 * Checks the voice unit in several languages, then the billing messages against the English
 * catalogue. The same request is used with and without a price, to show which text is chosen.
 */
import type { BillingRuleSnapshot, ClientHints } from '@orlavo/shared-types/billing';
import { expect, test } from 'vitest';
import { appI18n, loadCatalogs, type Translate } from '@/i18n';
import { resolveBillingErrorCodeMessage, resolveBillingWarningMessage } from './billing-messages';
import { formatVoiceBillingUnit } from './voice-rate';

// A step of 2.5 minutes is written without a number, like a missing one.
test.each([
  [null, 'en', '/ Min'],
  [5, 'en', '/ 5 Mins'],
  [2.5, 'zh', '/ 分钟'],
  [3, 'ms', '/ 3 Minit'],
])('a step of %s reads in %s as "%s"', (step, locale, text) => {
  expect(formatVoiceBillingUnit(step, locale)).toBe(text);
});

test('words the codes with the price and the time, where the server has named them', async () => {
  // The texts must be loaded before `t` is asked, as whole sentences are compared.
  await loadCatalogs('en');
  const t = appI18n.t as unknown as Translate<'party'>;
  const request = {
    t,
    language: 'en',
    translationNamespace: 'party',
    scene: 'VOICE',
    availableCoins: 12,
  } as const;
  // With this rule the text names 30 coins, 5 minutes and the 12 that are left. Without it no
  // price is known, and the general text is expected.
  const ruleSnapshot = { unitCoins: 30, stepMinutes: 5 } as BillingRuleSnapshot;
  const code = 'INSUFFICIENT_BALANCE_ON_ACTIVATE';
  expect(resolveBillingErrorCodeMessage({ ...request, code, ruleSnapshot })).toBe(
    'A call costs 30 coins / 5 Mins and you have 12. Recharge to continue.',
  );
  expect(resolveBillingErrorCodeMessage({ ...request, code })).toContain('enough coins');

  // 75 seconds are written as 01:15.
  const clientHints = {
    warningCode: 'VOICE_NEXT_STEP_CHARGE_SOON',
    remainingStepSeconds: 75,
    nextChargeCoins: 8,
  } as ClientHints;
  expect(resolveBillingWarningMessage({ ...request, clientHints })).toBe(
    'The next 8 coins are charged in 01:15.',
  );
  // No client hints means no warning code, hence null and not a fallback text.
  expect(resolveBillingWarningMessage(request)).toBeNull();
});
