import { expect, it, vi } from 'vitest';
import { createReportDetailUrl, isReportDetailUrlAllowed } from './report-urls';

vi.mock('@/core/addresses/report-web-address', () => ({
  getReportWebBaseUrl: () => 'https://site.example/app',
}));

it.each([
  [
    { reportType: ' a/b ', reportDocumentId: ' d1 ', reportDocumentCode: 'c1', profileName: 'Li Na' },
    'a%2Fb/?reportDocumentId=d1&profileName=Li+Na&locale=en',
  ],
  [{ reportType: 'a', reportDocumentCode: 'c1', profileName: ' ' }, 'a/?reportDocumentCode=c1&locale=en'],
  [{ reportType: 'a', demo: true }, 'a/?demo=1&locale=en'],
  [{ reportType: 'a' }, null],
  [{ reportType: ' ', reportDocumentId: 'd1' }, null],
  [{ reportType: '..', reportDocumentId: 'd1' }, null],
])('addresses the report of %o', (page, rest) => {
  const url = createReportDetailUrl({ ...page, locale: 'en' });
  expect(url).toBe(rest && `https://site.example/app/reports/detail/${rest}`);
});

it.each([
  ['https://site.example:443/other', true],
  ['http://site.example/', false],
  ['https://site.example:8443/', false],
  ['site.example', false],
])('counts %s as the same site: %s', (url, isSame) => {
  expect(isReportDetailUrlAllowed(url, 'https://site.example/app')).toBe(isSame);
});
