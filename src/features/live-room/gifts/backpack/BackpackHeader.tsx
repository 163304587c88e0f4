/*
 * Draws the top row of the backpack: a button back to the gifts, a highlighted label for the page
 * that is open, and the coin balance, which is itself the button for recharging. It keeps no
 * state: presses go straight to the caller's handlers, and the balance is handed on as it comes,
 * null included.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { bagHandle } from '@/ui/pictures/glyphs/bag-handle';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { giftOutline } from '@/ui/pictures/glyphs/gift-outline';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

interface BackpackHeaderProps {
  /** Null while it isn't known. */
  balance: number | null;
  onShowGifts: () => void;
  onRecharge: () => void;
}

/** Leads back to the gifts, and to more coins. */
export function BackpackHeader({ balance, onShowGifts, onRecharge }: BackpackHeaderProps) {
  const { t } = useTranslation('liveKit');
  // The middle part can't be pressed, since it names the page already open; it is marked as the
  // header for screen readers instead. The two buttons around it take touches up to 10 points
  // beyond their edges, because their contents are small.
  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('backpack.gift')}
        analytics="game_backpack.panel.show_gifts"
        hitSlop={10}
        onPress={onShowGifts}
        style={styles.gifts}
      >
        <Glyph of={giftOutline} size={20} color={ROOM_COLORS.soft} />
        <Text variant="heading" numberOfLines={1} style={styles.muted}>
          {t('backpack.gift')}
        </Text>
      </Pressable>
      <View style={styles.current}>
        <Glyph of={bagHandle} size={18} color={PALETTE.white} />
        <Text accessibilityRole="header" variant="footnote" weight="semiBold" style={styles.bright}>
          {t('backpack.bag')}
        </Text>
      </View>
      <Pressable
        accessibilityRole="button"
        analytics="game_backpack.panel.recharge"
        hitSlop={10}
        onPress={onRecharge}
        style={styles.balance}
      >
        <CoinAmount amount={balance} coinSize={16} textStyle={styles.coins} />
        <Glyph of={chevronForward} size={14} color={ROOM_COLORS.soft} />
      </Pressable>
    </View>
  );
}

/**
 * The balance takes the width that is left and keeps its content at the right end. The way back to
 * the gifts may shrink, so a long translation is cut to one line there and doesn't push the
 * balance out of the row. The middle pill's radius of 17 is half its least height of 34, which
 * makes its ends round.
 */
const styles = StyleSheet.create({
  muted: { flexShrink: 1, color: ROOM_COLORS.soft },
  bright: { color: PALETTE.white },
  // Its first two parts lie where the gifts have them, so that nothing moves from page to page.
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingBottom: 10,
  },
  gifts: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  current: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: PALETTE.brandLight,
    borderRadius: 17,
    backgroundColor: PALETTE.brand,
  },
  balance: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  coins: { color: PALETTE.white, fontSize: 14, lineHeight: 20 },
});
