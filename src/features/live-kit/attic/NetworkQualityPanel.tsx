/*
 * Shows delay and packet loss in both directions as three coloured figures in a bottom sheet. The
 * readings come from the device state; network-quality turns each into a text and a verdict, and
 * the verdict picks the colour.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type LiveTextKey, useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';
import { useDeviceState } from '../devices/use-device-state';
import { describeDelay, describeLoss, type Quality } from './network-quality';

interface NetworkQualityPanelProps {
  visible: boolean;
  onClose: () => void;
}

/** How well sound and picture travel just now. */
export function NetworkQualityPanel({ visible, onClose }: NetworkQualityPanelProps) {
  const { t } = useTranslation('liveKit');
  // The content's bottom padding is the inset plus 12, but at least 36: an inset of 34 gives 46,
  // an inset of 0 gives 36.
  const { bottom } = useSafeAreaInsets();
  const { networkInfo } = useDeviceState();
  // Without networkInfo each describer gets undefined and must cope with it. The label also serves
  // as the React key, so no label may appear twice.
  const figures: [LiveTextKey, Quality][] = [
    ['networkQualityPanel.delay', describeDelay(networkInfo?.delay)],
    ['networkQualityPanel.downLoss', describeLoss(networkInfo?.downLoss)],
    ['networkQualityPanel.upLoss', describeLoss(networkInfo?.upLoss)],
  ];
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View style={[styles.content, { paddingBottom: Math.max(36, bottom + 12) }]}>
        <Text variant="heading" style={styles.title}>
          {t('networkQualityPanel.title')}
        </Text>
        <View style={styles.figures}>
          {figures.map(([label, { text, isBad }]) => (
            <View key={label} style={styles.figure}>
              <Text variant="title3" weight="semiBold" style={{ color: colorOf(isBad) }}>
                {text}
              </Text>
              <Text variant="caption1" style={styles.label}>
                {t(label)}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </BottomSheet>
  );
}

const GOOD = '#38A673';
const BAD = '#E6594C';

/**
 * The verdict has three values, and null must be tested first: it is falsy, so a plain check would
 * paint an unjudged figure in the GOOD colour.
 */
const colorOf = (isBad: Quality['isBad']) => (isBad === null ? DARK_SHEET.soft : isBad ? BAD : GOOD);

const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 20 },
  title: { color: DARK_SHEET.text, textAlign: 'center' },
  figures: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  label: { color: DARK_SHEET.soft, textAlign: 'center' },
});
