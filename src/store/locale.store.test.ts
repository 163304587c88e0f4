/*
 * Runs the language switch against the real query client and translations, with the two services
 * that it imports lazily replaced by mocks. The switch doesn't wait for those services or for the
 * refetch, so the tests poll for their effects. Store and language carry over from one test to the
 * next, which is why some begin by setting a language.
 */
import { QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { appI18n, getInitialLocale } from '@/i18n';
import { useAuthStore } from './auth.store';
import { useLocaleStore } from './locale.store';

/**
 * Vitest lifts vi.mock above the other code, so the mock it uses has to be hoisted too. It rejects
 * in each test, not just the first.
 */
const syncCurrentAuthDeviceContext = vi.hoisted(() => vi.fn().mockRejectedValue(new Error('offline')));
vi.mock('@/services/auth', () => ({ syncCurrentAuthDeviceContext }));
const clearTodayFortuneWidgetSnapshot = vi.hoisted(() => vi.fn());
vi.mock('@/services/today-fortune-widget', () => ({ clearTodayFortuneWidgetSnapshot }));

const { setLocale } = useLocaleStore.getState();
/**
 * The three places that must agree after a switch.
 */
const shown = () => [useLocaleStore.getState().locale, getInitialLocale(), appI18n.language];

test('switches everywhere and tells the server, whose failure changes nothing', async () => {
  await setLocale('zh-CN');
  expect(shown()).toEqual(['zh-CN', 'zh-CN', 'zh-CN']);
  expect(appI18n.t('auth:loginPhone.continue')).toBe('继续');
  await expect.poll(() => syncCurrentAuthDeviceContext).toHaveBeenCalledOnce();
});

test('the last of two quick choices wins, also when the first takes longer to load', async () => {
  // Not awaited, so the second choice is made while the first may still be loading.
  const first = setLocale('th');
  const last = setLocale('en');
  await Promise.all([first, last]);
  expect(shown()).toEqual(['en', 'en', 'en']);
});

test('what is kept in the earlier language is asked for again, unless each language has its own', async () => {
  await setLocale('en');
  const ends = [['banners'], ['articles', 'en']].map((queryKey) => {
    const queryFn = async () => useLocaleStore.getState().locale;
    // Data that never goes stale is fetched again only when invalidated, and invalidating
    // refetches at once only what has an active observer.
    const observer = new QueryObserver(queryClient, {
      queryKey,
      queryFn,
      staleTime: Number.POSITIVE_INFINITY,
    });
    return observer.subscribe(() => {});
  });
  await expect.poll(() => queryClient.isFetching()).toBe(0);
  await setLocale('th');
  await expect.poll(() => queryClient.getQueryData(['banners'])).toBe('th');
  expect(queryClient.getQueryData(['articles', 'en'])).toBe('en');
  for (const end of ends) end();
});

test('the home screen follows while nobody is signed in', async () => {
  // The switch asks only whether there is a session. With one, 'zh-CN' must not reach the widget,
  // so 'ms' is the single call expected.
  useAuthStore.setState({ authSession: { accessToken: 'access' } as never });
  clearTodayFortuneWidgetSnapshot.mockClear();
  await setLocale('zh-CN');
  useAuthStore.setState({ authSession: null });
  await setLocale('ms');
  await expect.poll(() => clearTodayFortuneWidgetSnapshot.mock.calls).toEqual([['ms']]);
});
