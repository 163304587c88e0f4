/*
 * Loads one month of the Islamic calendar, checks the answer against its schema and hands it to
 * components as a cached query.
 */
import { islamicCalendarMonthResponseSchema } from '@orlavo/shared-types/islamic-calendar';
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { DAY_MS } from '@/core/time/duration';
import { apiGet, buildApiUrl } from '@/services/api';
import { useLocaleStore } from '@/store/locale.store';

export async function loadIslamicCalendarMonth(year: number, month: number) {
  const url = buildApiUrl(`/islamic-calendar/month?year=${year}&month=${month}`);
  // An answer that does not fit the schema throws here, and the hook then reports it as a query
  // error.
  return islamicCalendarMonthResponseSchema.parse(await apiGet(url));
}

export function useIslamicCalendarMonth(year: number, month: number, enabled = true) {
  // The server names the holidays in the language of the request.
  const locale = useLocaleStore((state) => state.locale);
  // The locale is part of the key, so a change of language fetches the month again. Until the new
  // month or language arrives, the previous data stays as a placeholder.
  return useQuery({
    queryKey: ['islamic-calendar-month', year, month, locale],
    queryFn: () => loadIslamicCalendarMonth(year, month),
    enabled,
    placeholderData: keepPreviousData,
    staleTime: DAY_MS,
  });
}
