/*
 * Draws a month as a grid of days under the weekday names, and a skeleton of the same shape. No
 * weeks are built: the cells wrap by width alone, so names, days and bones must share one column
 * width to line up. The card keeps no state; it is told which day is today and which is shown, and
 * reports a tap by its Gregorian date.
 */
import type { IslamicCalendarDay } from '@orlavo/shared-types/islamic-calendar';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Text } from '@/ui/text/Text';
import { getWeekdayIndex, WEEKDAYS } from './months';

/**
 * Marks the shown day and the holiday dots here, and the dots of the holiday list in
 * IslamicCalendarHome.
 */
export const HOLIDAY_GREEN = '#0E8050';
const MOON_GOLD = '#E5A417';
const TODAY = [PALETTE.brand, PALETTE.brandSoft];
// Rounded down, or the seventh cell may not fit its row.
const COLUMN_PERCENT = 14.28;
/**
 * Five rows of seven. A real month may need a sixth, as when 31 days follow 5 blank columns and
 * make 36 cells, so the card can still grow once loaded.
 */
const FIVE_WEEKS = Array.from({ length: 35 }, (_, day) => day);

interface MonthCardProps {
  /**
   * Expected in calendar order, as only the first day's weekday sets the offset and nothing is
   * sorted here.
   */
  days: IslamicCalendarDay[];
  todayKey: string;
  /**
   * Has to be one of the objects in `days`, since the cells compare by identity; an equal copy
   * would mark nothing.
   */
  shownDay?: IslamicCalendarDay;
  onSelect: (gregorianDate: string) => void;
}

/**
 * A blank before the first day moves it under its weekday: an index of 3 takes 3 × 14.28 = 42.84%
 * of the row, and an index of 0 takes none.
 */
export const IslamicCalendarMonthCard = ({ days, todayKey, shownDay, onSelect }: MonthCardProps) => (
  <View style={styles.month}>
    <Weekdays />
    <View style={styles.grid}>
      <View style={{ width: `${getWeekdayIndex(days[0]?.gregorianWeekday) * COLUMN_PERCENT}%` }} />
      {days.map((day) => (
        <CalendarDayCell
          key={day.gregorianDate}
          day={day}
          isToday={day.gregorianDate === todayKey}
          isShown={day === shownDay}
          onPress={() => onSelect(day.gregorianDate)}
        />
      ))}
    </View>
  </View>
);

/**
 * The weekday names are real here, since they don't depend on the data, and so stay in place when
 * the days arrive.
 */
export const IslamicCalendarMonthSkeleton = () => (
  <View style={styles.month}>
    <Weekdays />
    <Skeleton style={styles.grid}>
      {FIVE_WEEKS.map((day) => (
        <View key={day} style={styles.cell}>
          <Bone width={30} height={30} />
        </View>
      ))}
    </Skeleton>
  </View>
);

/**
 * The names must run in the order that getWeekdayIndex counts in, or the days would stand under
 * the wrong ones.
 */
const Weekdays = () => (
  <View style={styles.grid}>
    {WEEKDAYS.map((name) => (
      <Text key={name} variant="caption2" weight="medium" style={styles.weekday}>
        {name.slice(0, 3).toUpperCase()}
      </Text>
    ))}
  </View>
);

interface DayCellProps {
  day: IslamicCalendarDay;
  isToday: boolean;
  isShown: boolean;
  onPress: () => void;
}

/**
 * Today's gradient is painted over the green of the shown day, so a day that is both looks like
 * today, though its accessibility state still says selected. The number turns white in either
 * case.
 */
export const CalendarDayCell = ({ day, isToday, isShown, onPress }: DayCellProps) => (
  <Pressable
    analytics="home.islamic_calendar.select_day"
    accessibilityRole="button"
    accessibilityLabel={day.gregorianDate}
    accessibilityState={{ selected: isShown }}
    onPress={onPress}
    style={styles.cell}
  >
    <View style={[styles.circle, isShown && styles.shown]}>
      {isToday && <Gradient colors={TODAY} style={StyleSheet.absoluteFill} />}
      <Text variant="footnote" weight="medium" style={isToday || isShown ? styles.marked : styles.number}>
        {day.gregorianDay}
      </Text>
    </View>
    {day.hasLunarSighting && (
      <Svg width={11} height={11} viewBox="0 0 12 12" style={styles.moon}>
        <Path d="M5 0.5A5.5 5.5 0 1 0 11.5 7A4.7 4.7 0 0 1 5 0.5Z" fill={MOON_GOLD} />
      </Svg>
    )}
    {day.hasHoliday && <View style={styles.dot} />}
  </Pressable>
);

/**
 * The moon and the dot are absolute, so the number stays centred in its cell with or without them.
 * The circle's hidden overflow cuts today's gradient to a round shape.
 */
const styles = StyleSheet.create({
  month: { gap: 4, paddingHorizontal: 8, paddingVertical: 14 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: `${COLUMN_PERCENT}%`, color: PALETTE.inkMuted, textAlign: 'center' },
  cell: { width: `${COLUMN_PERCENT}%`, height: 48, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    overflow: 'hidden',
  },
  shown: { backgroundColor: HOLIDAY_GREEN },
  number: { color: PALETTE.ink },
  marked: { color: PALETTE.white },
  moon: { position: 'absolute', top: 3, right: 3 },
  dot: {
    position: 'absolute',
    bottom: 2,
    width: 5,
    height: 5,
    borderRadius: 3,
    backgroundColor: HOLIDAY_GREEN,
  },
});
