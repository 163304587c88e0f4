/*
 * Keeps two choices, the month paged to and the day tapped, and derives the rest from them. The
 * visible month drives the fetch, and its days yield the one shown day, which feeds the banner,
 * the mark in the grid and the list of holidays below. While the month loads, a skeleton stands in
 * for the grid; when it fails, a retry takes the place of the whole calendar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayKey } from '@/core/time/day-key';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import { IslamicCalendarHeroBanner } from './IslamicCalendarHeroBanner';
import {
  HOLIDAY_GREEN,
  IslamicCalendarMonthCard,
  IslamicCalendarMonthSkeleton,
} from './IslamicCalendarMonthCard';
import { addMonths, getDefaultMonth, isAfterMonth, isBeforeMonth, type Month } from './months';
import { useIslamicCalendarMonth } from './use-islamic-calendar-month';

export function IslamicCalendarHome() {
  const { t } = useTranslation('home');
  const todayKey = useDayKey();
  // Until the reader pages, the month follows today.
  const [pagedTo, setPagedTo] = useState<Month>();
  // A Gregorian date and not the day object, so it can be found again after the month is fetched
  // anew.
  const [chosenDate, setChosenDate] = useState<string>();
  const visible = pagedTo ?? getDefaultMonth(new Date());
  const { data, isFetching, refetch } = useIslamicCalendarMonth(visible.year, visible.month);

  // Only a month with no data and no request under way counts as failed; data already held stays
  // on screen during a refetch.
  if (!data && !isFetching) {
    return (
      <LoadFailed
        compact
        analytics="home.islamic_calendar.retry"
        message={t('islamicCalendar.loadError')}
        retryLabel={t('islamicCalendar.retry')}
        onRetry={refetch}
        style={styles.card}
      />
    );
  }

  const dayOf = (date?: string) => data?.days.find((day) => day.gregorianDate === date);
  // The tapped day comes first, then today, then the first of the month. Paging to a month without
  // today therefore shows its first day. Before the data arrives there is no shown day.
  const shownDay = dayOf(chosenDate) ?? dayOf(todayKey) ?? data?.days[0];
  // Makes a handler that counts from the visible month, so the first step starts from today's
  // month. The tapped day is forgotten, or paging back would bring it up again.
  const pageBy = (months: number) => () => {
    setPagedTo(addMonths(visible, months));
    setChosenDate(undefined);
  };

  // A paging handler is passed only when the data's range has a month further on that side, so
  // neither button shows until there is data.
  return (
    <View style={styles.calendar}>
      <View style={styles.card}>
        <IslamicCalendarHeroBanner
          day={shownDay}
          onPrevious={data && isAfterMonth(visible, data.range.min) ? pageBy(-1) : undefined}
          onNext={data && isBeforeMonth(visible, data.range.max) ? pageBy(1) : undefined}
        />
        {data ? (
          <IslamicCalendarMonthCard
            days={data.days}
            todayKey={todayKey}
            shownDay={shownDay}
            onSelect={setChosenDate}
          />
        ) : (
          <IslamicCalendarMonthSkeleton />
        )}
      </View>
      <IslamicCalendarImportantDatesList holidays={shownDay?.holidays ?? []} />
    </View>
  );
}

/**
 * Draws nothing for a day without holidays, rather than an empty card. Each name is also its row's
 * key, so names must not repeat within a day.
 */
export function IslamicCalendarImportantDatesList({ holidays }: { holidays: string[] }) {
  if (holidays.length === 0) return null;
  return (
    <View style={styles.card}>
      {holidays.map((holiday, index) => (
        <View key={holiday} style={[styles.holiday, index > 0 && styles.divided]}>
          <View style={styles.dot} />
          <Text variant="subhead" weight="medium" style={styles.name}>
            {holiday}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The card's hidden overflow cuts the banner's picture to the rounded corners.
 */
const styles = StyleSheet.create({
  calendar: { gap: 16 },
  card: { borderRadius: 24, backgroundColor: PALETTE.white, overflow: 'hidden' },
  holiday: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 16, paddingVertical: 14 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: PALETTE.edge },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: HOLIDAY_GREEN },
  name: { flex: 1, color: PALETTE.ink },
});
