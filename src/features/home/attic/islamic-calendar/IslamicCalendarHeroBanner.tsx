/*
 * Draws the strip above the month: a picture behind, the shown day's dates and a blessing in the
 * middle, and a paging button on either side. Day and handlers are optional, so the strip can
 * stand before its month has loaded: a title takes the place of the first date, the second line
 * goes blank and each button leaves a gap of its own size.
 */
import type { IslamicCalendarDay } from '@orlavo/shared-types/islamic-calendar';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { homeAssets } from '@/ui/pictures/images/home';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { formatGregorianHeroDate, formatHijriHeroDate } from './months';

/**
 * The hero's button lightens the picture behind it, while the calendar's darkens its ground; the
 * arrow is white on both.
 */
const BUTTON_BACKS = { hero: 'rgba(255, 255, 255, 0.24)', calendar: 'rgba(0, 0, 0, 0.24)' };

interface HeroBannerProps {
  day?: IslamicCalendarDay;
  /**
   * Left out when there is no month to go to on that side.
   */
  onPrevious?: () => void;
  onNext?: () => void;
}

/**
 * The picture comes first, so the lines and buttons are painted over it, and it fills the strip
 * absolutely, so it takes no place in the row.
 */
export function IslamicCalendarHeroBanner({ day, onPrevious, onNext }: HeroBannerProps) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.hero}>
      <View style={StyleSheet.absoluteFill}>
        <Image source={homeAssets.islamicCalendar.heroBanner} resizeMode="cover" style={styles.picture} />
      </View>
      <MonthButton direction="previous" variant="hero" onPress={onPrevious} />
      <View style={styles.lines}>
        <Text variant="title3" weight="semiBold" style={styles.line}>
          {day ? formatHijriHeroDate(day) : t('islamicCalendar.title')}
        </Text>
        <Text variant="footnote" weight="regular" style={styles.line}>
          {day ? formatGregorianHeroDate(day) : ''}
        </Text>
        <Text variant="caption1" weight="regular" style={styles.line}>
          {`✨ ${t('islamicCalendar.blessing')} ✨`}
        </Text>
      </View>
      <MonthButton direction="next" variant="hero" onPress={onNext} />
    </View>
  );
}

interface MonthButtonProps {
  direction: 'previous' | 'next';
  variant?: keyof typeof BUTTON_BACKS;
  /** Without it, only the button's room is kept. */
  onPress?: () => void;
}

/**
 * The direction is part of the analytics name and of the label's key: `previous` gives
 * `previous_month` and `previousMonth`. Renaming a direction changes both.
 */
export function MonthButton({ direction, variant = 'calendar', onPress }: MonthButtonProps) {
  const { t } = useTranslation('home');
  // The blank has the button's 32 by 32, so the lines stay centred when only one side can be
  // paged.
  if (!onPress) return <View style={styles.button} />;
  return (
    <Pressable
      analytics={`home.islamic_calendar.${direction}_month`}
      accessibilityRole="button"
      accessibilityLabel={t(`islamicCalendar.${direction}Month`)}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, { backgroundColor: BUTTON_BACKS[variant] }]}
    >
      <View style={direction === 'previous' && styles.mirrored}>
        <Glyph of={chevronForward} size={20} color={PALETTE.white} />
      </View>
    </Pressable>
  );
}

/**
 * The lines take what the row leaves: of 360, padding takes 24, the buttons 64 and the gaps 16,
 * leaving 256. The one glyph points forward and is flipped for the previous month. A hit slop of 8
 * on each side widens the 32 of the button to 48 for touch.
 */
const styles = StyleSheet.create({
  hero: {
    minHeight: 136,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    backgroundColor: PALETTE.brandDeep,
  },
  picture: { width: '100%', height: '100%' },
  lines: { flex: 1, gap: 4 },
  line: { color: PALETTE.white, textAlign: 'center' },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
