/*
 * Draws a one-line banner with a ticket, a text saying that the benefit expires soon, and a small
 * button. It holds no state and leaves it to the parent what the button does.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { ticket } from '@/ui/pictures/glyphs/ticket';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { VIOLET_GRADIENT } from '../dialog/PillButton';

const BANNER_COLORS = ['#FFF4DC', '#F8E2FF'];
const GOLD = '#E39A16';

/**
 * The pill alone reacts to a press, not the whole banner. At 28 high with a hitSlop of 8 it takes
 * touches over 44, the banner's full height.
 */
export function NewcomerBenefitBadge({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('newcomerConsultation');
  return (
    <Gradient colors={BANNER_COLORS} style={styles.banner}>
      <Glyph of={ticket} size={20} color={GOLD} />
      <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.text}>
        {t('badge.expiresSoon')}
      </Text>
      <Pressable role="button" analytics="newcomer-consultation.badge.use-now" hitSlop={8} onPress={onPress}>
        <Gradient colors={VIOLET_GRADIENT} style={styles.pill}>
          <Text variant="caption1" weight="semiBold" style={styles.pillLabel}>
            {t('badge.useNow')}
          </Text>
        </Gradient>
      </Pressable>
    </Gradient>
  );
}

/**
 * The banner's height has to match the placeholder in LateNewcomerOffer, or the page would shift
 * when the one replaces the other. The text takes the width that ticket and pill leave over, so a
 * long translation is cut off instead of pushing the button out.
 */
const styles = StyleSheet.create({
  banner: {
    height: 44,
    paddingLeft: 12,
    paddingRight: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: PALETTE.white,
  },
  text: { flex: 1, color: PALETTE.brandDeep },
  pill: { height: 28, paddingHorizontal: 12, justifyContent: 'center', borderRadius: 14 },
  pillLabel: { color: PALETTE.white },
});
