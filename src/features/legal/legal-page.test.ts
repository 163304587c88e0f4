/*
 * Checks the addresses that getLegalPage builds for three documents, with the device context
 * passed in by hand so that the device's own region plays no part.
 */
import { expect, it } from 'vitest';
import { getLegalPage, type LegalType } from './legal-page';

it.each([
  ['userAgreement', 'zh-CN', 'cn', '/user-agreement/zh-cn/?entity=china_other'],
  ['privacyPolicy', 'en', null, '/privacy-policy/en-sg/?entity=overseas'],
  ['rechargeAgreement', 'km', 'KH', '/recharge-agreement/km-kh/?entity=overseas'],
] as [LegalType, string, string | null, string][])(
  'finds the %s of %s in %s',
  (type, locale, regionCode, end) => {
    // A region in small letters still counts as China, and a null region as overseas.
    expect(getLegalPage(type, locale, { applicationId: 'tech.orlavo.app', regionCode }).url).toBe(
      `http://localhost/site${end}`,
    );
  },
);
