/*
 * Draws one voucher as a ticket: title and expiry beside the free minutes, a dashed line, then the
 * action or a word for its state. The tab, not the benefit's status, decides the look, so the
 * caller must pass the tab to which the benefit belongs. The button appears for an available
 * voucher alone; a press goes out through onUse, and the caller shows its progress through isBusy.
 */
import type { GrantedNewcomerConsultationBenefit } from '@orlavo/shared-types/newcomer-consultation';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { TextGradient } from '@/platform/text-gradient';
import { Line, Svg } from '@/platform/vector';
import { useLocaleStore } from '@/store/locale.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { SvgVoucherCardBackground } from './SvgVoucherCardBackground';
import { formatVoucherExpiry, type VoucherTab } from './voucher-rules';

const MINUTES_COLORS = [PALETTE.brand, '#3F63F0'];

interface VoucherCardProps {
  benefit: GrantedNewcomerConsultationBenefit;
  /**
   * Outside 'available' the value is also the end of a translation key, as in vouchers.used.
   */
  tab: VoucherTab;
  isBusy: boolean;
  onUse: () => void;
}

export function VoucherCard({ benefit, tab, isBusy, onUse }: VoucherCardProps) {
  const { t } = useTranslation('newcomerConsultation');
  // Selecting the locale from the store draws the card again when it changes, so the expiry
  // follows the language.
  const locale = useLocaleStore((state) => state.locale);
  // Rounded to the nearest whole minute: 600 seconds give 10, and 100 seconds give 2. Number and
  // unit are drawn apart, so the aria-label below joins them into one phrase.
  const minutes = Math.round(benefit.benefitSnapshot.freeDurationSeconds / 60);
  return (
    <View style={[styles.card, tab !== 'available' && styles.spent]} testID={`voucher-${tab}`}>
      <SvgVoucherCardBackground />
      <View style={[styles.row, styles.top]}>
        <View style={styles.grow}>
          <Text
            variant="subhead"
            weight="semiBold"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.title}
          >
            {t('vouchers.freeConsultation')}
          </Text>
          <Text variant="caption1" numberOfLines={2} style={styles.note}>
            {t('vouchers.validUntil', { value: formatVoucherExpiry(benefit.expiresAt, locale) })}
          </Text>
        </View>
        <View accessible role="img" aria-label={`${minutes} ${t('vouchers.minutes')}`} style={styles.minutes}>
          <TextGradient colors={MINUTES_COLORS}>
            <Text variant="largeTitle" weight="bold">
              {minutes}
            </Text>
          </TextGradient>
          <TextGradient colors={MINUTES_COLORS}>
            <Text variant="footnote" weight="bold" style={styles.unit}>
              {t('vouchers.minutes')}
            </Text>
          </TextGradient>
        </View>
      </View>
      <View>
        <Svg width="100%" height={1}>
          <Line x1="0" x2="100%" y1="0.5" y2="0.5" stroke={PALETTE.fieldEdge} strokeDasharray="4 4" />
        </Svg>
      </View>
      <View style={[styles.row, styles.grow]}>
        <Text variant="caption1" numberOfLines={1} adjustsFontSizeToFit style={[styles.note, styles.grow]}>
          {t('vouchers.voiceOnly')}
        </Text>
        {tab === 'available' ? (
          <GradientActionButton
            analytics="newcomer-consultation.vouchers.primary-action"
            accessibilityLabel={t('vouchers.useNow')}
            label={t('vouchers.useNow')}
            loading={isBusy}
            hitSlop={6}
            onPress={onUse}
            gradientStyle={styles.button}
            labelStyle={styles.buttonLabel}
          />
        ) : (
          <Text variant="footnote" weight="medium" style={styles.note}>
            {t(`vouchers.${tab}`)}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The height matches the ticket outline, so the backdrop isn't stretched vertically. Its notches
 * run from 69 to 91.6 on a canvas that starts 10 above the card, so their middle is about 70 down
 * the card. The top row's 70 puts the dashed line there; changing either height parts the line
 * from the notches. The last row grows into the remaining 58.
 */
const styles = StyleSheet.create({
  card: { height: 129, paddingHorizontal: 20 },
  spent: { opacity: 0.62 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  top: { height: 70 },
  grow: { flex: 1, minWidth: 0 },
  title: { color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
  minutes: { flexDirection: 'row', alignItems: 'flex-end', gap: 3 },
  unit: { paddingBottom: 2 },
  button: { minHeight: 32, minWidth: 88, paddingHorizontal: 12 },
  buttonLabel: { fontSize: 13 },
});
