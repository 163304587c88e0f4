/*
 * Holds the pieces and styles that the order screens and cards share, so that the master's and the
 * customer's side look alike. OrderTabs turns a plain map of labels into the items of the
 * underlined tabs, while the avatar and the benefit tag are drawn from plain values and know
 * nothing of orders.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { CurvedUnderlineTabs, type CurvedUnderlineTabsProps } from '@/ui/page/CurvedUnderlineTabs';
import { Glyph } from '@/ui/pictures/Glyph';
import { ticket } from '@/ui/pictures/glyphs/ticket';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';

export const OrderAvatar = ({
  avatarUrl,
  showOnlineDot,
}: {
  avatarUrl: string | null;
  showOnlineDot?: boolean;
}) => (
  <View>
    <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
    {showOnlineDot && <View style={styles.dot} testID="master-order-online-dot" />}
  </View>
);

/**
 * Shows the free time in whole minutes, rounded: 90 seconds gives 2 and 600 gives 10. Only
 * undefined hides the duration, so 0 seconds still shows a count of 0. A long label shrinks,
 * leaving the duration readable.
 */
export function BenefitTag({
  label,
  freeSeconds,
  testID,
}: {
  label: string;
  freeSeconds?: number;
  testID: string;
}) {
  const { t } = useTranslation('newcomerConsultation');
  return (
    <View style={styles.benefit} testID={testID}>
      <Glyph of={ticket} size={14} color={PALETTE.rose} />
      <Text variant="caption1" weight="medium" numberOfLines={1} style={[styles.rose, styles.shrinks]}>
        {label}
      </Text>
      {freeSeconds !== undefined && (
        <Text variant="caption1" weight="semiBold" style={styles.rose}>
          {t('orders.benefitDuration', { count: Math.round(freeSeconds / 60) })}
        </Text>
      )}
    </View>
  );
}

/**
 * Callers pass labels in place of items. The record is partial, so a screen can leave a value out,
 * as the master's tabs do with 'all'.
 */
interface OrderTabsProps<Value extends string> extends Omit<CurvedUnderlineTabsProps<Value>, 'items'> {
  labels: Partial<Record<Value, string>>;
  testIDPrefix: string;
}

/**
 * Tabs appear in the order the labels are written, since Object.entries keeps insertion order for
 * such keys. Props spread after the defaults can override them, but items comes last and is always
 * built here.
 */
export const OrderTabs = <Value extends string>({ labels, testIDPrefix, ...tabs }: OrderTabsProps<Value>) => (
  <CurvedUnderlineTabs
    contentContainerStyle={styles.tabs}
    tabStyle={styles.tab}
    inactiveTextStyle={cardStyles.muted}
    {...tabs}
    items={(Object.entries(labels) as [Value, string][]).map(([value, label]) => ({
      value,
      label,
      testID: `${testIDPrefix}${value}`,
    }))}
  />
);

export const cardStyles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 48 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  wide: { flex: 1 },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
});

/**
 * The white border lies inside the 14 by 14 dot, leaving a green centre of 10.
 */
const styles = StyleSheet.create({
  avatar: { width: 48, height: 48, borderRadius: 24 },
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: PALETTE.white,
    backgroundColor: '#22C55E',
  },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 8,
    backgroundColor: '#FFF0F6',
  },
  rose: { color: PALETTE.rose },
  shrinks: { flexShrink: 1 },
  tabs: { paddingHorizontal: 20 },
  tab: { paddingVertical: 7 },
});
