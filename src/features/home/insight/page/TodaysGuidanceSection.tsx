/*
 * Shows what to do and what to avoid today, as up to two rows in one card. Each text is checked
 * for a displayable value once, and the two results decide about the rows, the divider between
 * them and the whole section.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { hasDisplayValue } from '@/i18n/khmer-text';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { fortuneAssets } from '../fortune-assets';
import { GLASS_CARD, Section } from '../Section';

/**
 * The keys double as the allowed tones of GuidanceRow, so a new tone starts with a colour here.
 */
const DOTS = { advice: '#10B981', avoid: '#F43F5E' };

export function TodaysGuidanceSection({ advice, avoid }: { advice: string; avoid: string }) {
  const { t } = useTranslation('home');
  const showAdvice = hasDisplayValue(advice);
  const showAvoid = hasDisplayValue(avoid);
  // Leaves before the Section is drawn, because its title would otherwise stand over an empty
  // card.
  if (!showAdvice && !showAvoid) return null;
  return (
    <Section icon={fortuneAssets.guidance} title={t('fortuneInsight.todayGuidanceTitle')}>
      <View style={styles.card}>
        {showAdvice && <GuidanceRow label={t('fortuneInsight.advice')} text={advice} tone="advice" />}
        {showAdvice && showAvoid && <View style={styles.divider} />}
        {showAvoid && <GuidanceRow label={t('fortuneInsight.avoid')} text={avoid} tone="avoid" />}
      </View>
    </Section>
  );
}

/**
 * A text longer than two lines is cut off. The minimum label width lets both texts start at the
 * same place as long as the labels are short.
 */
export const GuidanceRow = ({
  label,
  text,
  tone,
}: {
  label: string;
  text: string;
  tone: keyof typeof DOTS;
}) => (
  <View style={styles.row}>
    <View style={[styles.dot, { backgroundColor: DOTS[tone] }]} />
    <Text variant="footnote" weight="semiBold" style={styles.label}>
      {label}
    </Text>
    <Text variant="footnote" weight="regular" numberOfLines={2} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { ...GLASS_CARD, gap: 12, padding: 16 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: '#E2D8F0' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { minWidth: 60, color: PALETTE.ink },
  text: { flex: 1, color: PALETTE.inkSoft },
});
