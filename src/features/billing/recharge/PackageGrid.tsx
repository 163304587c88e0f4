/*
 * Lays the coin packages out in rows of equally wide cards, of which one may be selected. The
 * caller gives the width, and the cards share what the gaps leave of it. A press only reports the
 * package's id, and the selection shows when the caller passes that id back as selectedId.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { useSheetColors } from '@/ui/look/sheet-colors';
import { Coin } from '@/ui/pictures/Coin';
import { paymentIcons } from '@/ui/pictures/images/payment-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import {
  chunkRechargePackageRows,
  RECHARGE_PACKAGE_COLUMN_COUNT,
  type RechargePackageOption,
} from './recharge-options';

/**
 * Used by the width sum and by the styles, which must agree or a full row no longer fits.
 */
const GAP = 12;

interface PackageGridProps {
  /**
   * Their ids must be unique, since they are React keys and decide which card is selected.
   */
  packages: RechargePackageOption[];
  /**
   * Left undefined, or set to an id that isn't in the list, it selects nothing.
   */
  selectedId?: string;
  /** The package of so many coins is marked as popular. */
  popularCoins?: number;
  /**
   * The room for the cards and their gaps, with the side padding already taken off.
   */
  width: number;
  /** The name of every card. */
  analytics: string;
  onSelect: (id: string) => void;
}

export function PackageGrid({
  packages,
  selectedId,
  popularCoins,
  width,
  analytics,
  onSelect,
}: PackageGridProps) {
  const { t } = useTranslation('home');
  const { text, soft, raised, chosen, accent, hairline } = useSheetColors();
  // Rounded down so that a full row can't outgrow the grid. With three columns, for example, a
  // width of 358 leaves 358 - 24 = 334 for the cards, and 334 / 3 gives 111 for one.
  const cardWidth = Math.floor(
    (width - GAP * (RECHARGE_PACKAGE_COLUMN_COUNT - 1)) / RECHARGE_PACKAGE_COLUMN_COUNT,
  );
  return (
    <View style={styles.grid}>
      {chunkRechargePackageRows(packages).map((row) => (
        <View key={row[0]?.id} style={styles.row} testID="recharge-package-row">
          {row.map(({ id, coins, price }) => {
            const selected = id === selectedId;
            const amount = formatCoins(coins);
            return (
              <Pressable
                key={id}
                accessibilityLabel={t('payment.packageA11y', { coins: amount, price })}
                accessibilityRole="radio"
                accessibilityState={{ checked: selected }}
                analytics={analytics}
                onPress={() => onSelect(id)}
                style={[
                  styles.card,
                  {
                    width: cardWidth,
                    borderColor: selected ? accent : hairline,
                    backgroundColor: selected ? chosen : raised,
                  },
                ]}
                testID={`recharge-package-${coins}`}
              >
                <Coin size={40} />
                <Text weight="semiBold" style={[styles.coins, { color: text }]}>
                  {amount}
                </Text>
                <View style={[styles.pill, { backgroundColor: selected ? PALETTE.brand : chosen }]}>
                  <Text weight="medium" style={[styles.price, { color: selected ? PALETTE.white : soft }]}>
                    {price}
                  </Text>
                </View>
                {coins === popularCoins && <PopularBadge />}
                {selected && <paymentIcons.check width={20} style={styles.badge} />}
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * Hangs 10 points over the card's top edge. It is placed absolutely, so a marked card is no taller
 * than its neighbours.
 */
const PopularBadge = () => (
  <View style={styles.popular}>
    <paymentIcons.popularLightning width={11} />
    <Text weight="semiBold" style={styles.popularLabel}>
      Popular
    </Text>
  </View>
);

/**
 * A card's border is 1.5 wide whether it is selected or not. Only the colour changes, so nothing
 * moves on a press.
 */
const styles = StyleSheet.create({
  grid: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  card: {
    alignItems: 'center',
    gap: 6,
    paddingTop: 22,
    paddingBottom: 14,
    paddingHorizontal: 4,
    borderRadius: 18,
    borderWidth: 1.5,
  },
  coins: { fontSize: 18, lineHeight: 26 },
  pill: {
    maxWidth: '100%',
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 12,
  },
  price: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
  popular: {
    position: 'absolute',
    top: -10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 7,
    borderRadius: 9,
    backgroundColor: PALETTE.rose,
  },
  popularLabel: { color: PALETTE.white, fontSize: 10, lineHeight: 18 },
  badge: { position: 'absolute', top: 5, right: 5 },
});
