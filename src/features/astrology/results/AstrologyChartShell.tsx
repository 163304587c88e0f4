/*
 * Frames a chart: optional controls and metadata on top, then the wheel or a notice in its place,
 * and below it the button that opens the parameters. The caller hands in finished pieces, and the
 * shell decides where they stand and which of them show. The wheel is there to be looked at only,
 * as its layer takes no touches.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { surfaces } from '@/features/charts/public/surfaces';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface AstrologyChartShellProps {
  /**
   * Left out while chartUnavailable is set. If neither is given, the layer between the controls
   * and the button stays empty.
   */
  chartContent?: ReactNode;
  /**
   * The notice fills a square of the full width, as a wheel without an inset does, so the button
   * below stands at the same height in both cases.
   */
  chartUnavailable?: boolean;
  leadingControl?: ReactNode;
  trailingControl?: ReactNode;
  metadata?: ReactNode;
  onParametersPress: () => void;
}

// The square that a wheel fills.
export const WheelBlock = ({ inset = 0, children }: { inset?: number; children: ReactNode }) => (
  <View style={{ paddingHorizontal: inset }}>
    <View style={styles.square}>{children}</View>
  </View>
);

export function AstrologyChartShell({
  chartContent,
  chartUnavailable = false,
  leadingControl,
  trailingControl,
  metadata,
  onParametersPress,
}: AstrologyChartShellProps) {
  const { t } = useTranslation('home');
  // One control is enough for the row to appear. A trailing one alone needs atTheEnd, because
  // space-between would put a single child at the start.
  const hasControls = Boolean(leadingControl || trailingControl);
  return (
    <View style={styles.stack}>
      {(hasControls || metadata) && (
        <View style={styles.stack} testID="astrology-chart-controls-row">
          {hasControls && (
            <View style={[styles.controls, !leadingControl && styles.atTheEnd]}>
              {leadingControl}
              {trailingControl}
            </View>
          )}
          {metadata}
        </View>
      )}
      <View style={styles.untouchable} testID="pair-chart-full-width-shell">
        {chartUnavailable ? (
          <View style={[styles.square, styles.placeholder]} testID="astrology-chart-unavailable-state">
            <Text variant="subhead" weight="regular" style={styles.unavailable}>
              {t('parameters.chart.unavailable')}
            </Text>
          </View>
        ) : (
          chartContent && <View testID="pair-chart-touch-layer">{chartContent}</View>
        )}
      </View>
      <View style={styles.anchor} testID="astrology-chart-parameters-anchor">
        <Pressable
          accessibilityLabel="Parameters"
          accessibilityRole="button"
          analytics="astrology.astrology_chart_shell.open_parameters"
          hitSlop={8}
          onPress={onParametersPress}
          style={styles.button}
          tapGroup="astrology.leave"
          testID="astrology-chart-parameters-trigger"
        >
          <Blur intensity={6} tint="light" style={StyleSheet.absoluteFill} />
          <Text numberOfLines={1} variant="footnote" weight="medium" style={styles.buttonLabel}>
            {t('parameters.title')}
          </Text>
          <commonIcons.chevronRight width={12} height={12} color={PALETTE.brandDeep} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * With pointerEvents set to none, neither the layer nor anything inside it can be pressed, so
 * controls have to come in as leadingControl or trailingControl and not within chartContent. The
 * square gets its height from its width: 340 points wide makes 340 high. The button is 32 high,
 * and its hitSlop of 8 above and below makes that 48 for a finger.
 */
const styles = StyleSheet.create({
  stack: { gap: 8 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  atTheEnd: { justifyContent: 'flex-end' },
  untouchable: { pointerEvents: 'none' },
  square: { width: '100%', aspectRatio: 1 },
  placeholder: { ...surfaces.card, alignItems: 'center', justifyContent: 'center' },
  unavailable: { color: PALETTE.inkMuted, textAlign: 'center' },
  anchor: { alignItems: 'flex-end' },
  button: { ...surfaces.pill, height: 32, gap: 4, paddingLeft: 14, paddingRight: 10 },
  buttonLabel: { minWidth: 62, color: PALETTE.brandDeep, textAlign: 'center' },
});
