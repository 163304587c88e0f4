/*
 * Runs the place search against a mocked API, checking the request it makes, a text it refuses and
 * the correction for Chongqing. Each test starts with an answer that holds Shanghai, and the
 * Chongqing test changes single fields of it to imitate other records.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { apiGet } from '@/services/api';
import { searchLocations } from './search-locations';

vi.mock('@/services/api', () => ({ apiGet: vi.fn(), buildApiUrl: (path: string) => path }));

const SHANGHAI = {
  id: '1796236',
  name: '上海',
  label: '上海, 中国',
  country: '中国',
  countryCode: 'CN',
  admin1: '上海市',
  latitude: 31.22222,
  longitude: 121.45806,
};
const answer = (change: Partial<typeof SHANGHAI>) =>
  vi.mocked(apiGet).mockResolvedValue({ items: [{ ...SHANGHAI, ...change }] });

// `void` keeps the mock from being returned: Vitest would take a returned function for a cleanup
// and call it.
beforeEach(() => void answer({}));

it.each([
  ['zh-TW', 'zh'],
  ['ms_MY', 'ms'],
  [' TH ', 'th'],
  ['pt-BR', 'en'],
])('asks for places in the language of "%s"', async (language, lang) => {
  await searchLocations(' Phnom Penh & Co ', language);
  expect(apiGet).toHaveBeenLastCalledWith(
    `/locations/search?q=Phnom%20Penh%20%26%20Co&lang=${lang}`,
    expect.anything(),
  );
});

it('refuses a text that is too long without asking', async () => {
  // Drops the calls counted in earlier tests, or the last check would see them.
  vi.mocked(apiGet).mockClear();
  await expect(searchLocations('x'.repeat(121), 'en')).rejects.toThrow();
  expect(apiGet).not.toHaveBeenCalled();
});

it('puts Chongqing where it lies, and leaves the town of a similar name alone', async () => {
  const corrected = {
    name: '重庆',
    admin1: '重庆市',
    label: '重庆, 重庆市, 中国',
    latitude: 29.56026,
    longitude: 106.55771,
  };
  answer({ name: '崇庆', admin1: '重庆市' });
  expect(await searchLocations('重庆', 'zh-CN')).toMatchObject([corrected]);
  // The same record under another query keeps its name and place, since the query is part of what
  // marks the mix-up.
  expect(await searchLocations('崇庆', 'zh-CN')).toMatchObject([{ name: '崇庆', latitude: 31.22222 }]);
  answer({ id: '1814906', name: 'Chongqing', admin1: 'Chongqing', country: 'China' });
  expect(await searchLocations('chong', 'en')).toMatchObject([
    { name: 'Chongqing', label: 'Chongqing, China', latitude: 29.56026 },
  ]);
});
