/*
 * Checks how birth times become request fields, and which birth times are refused.
 */
import { expect, it, vi } from 'vitest';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { buildBaziJingpanRequest, buildBaziJingsuanRequest } from './requests';

// Importing the builders also loads the API service; an empty module will do, as no test here
// sends anything.
vi.mock('@/services/api', () => ({}));

const bornAt = (birthTime: string) =>
  ({ id: 'a', name: 'Ana', gender: 'female', birthTime, birthPlace: { address: 'Ipoh' } }) as RouteProfile;

it('sends the digits as written, as numbers or as padded texts', () => {
  const ana = bornAt('1990-03-07T09:05+08:00');
  expect(buildBaziJingsuanRequest(ana, 'EN-GB')).toMatchObject({
    sex: 1,
    month: 3,
    hours: 9,
    minute: 5,
    lang: 'en-us',
  });
  expect(buildBaziJingpanRequest(ana)).toMatchObject({ sex: '1', month: '03', hours: '09', lang: 'zh-cn' });
});

// The first has seconds and the second lacks an offset; either is enough for refusal.
it.each(['1990-03-07T09:05:00+08:00', '1990-03-07T09:05'])('refuses the birth time %s', (time) => {
  expect(() => buildBaziJingsuanRequest(bornAt(time))).toThrow('precise to the minute');
});
