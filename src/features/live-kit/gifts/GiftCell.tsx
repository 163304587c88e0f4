/*
 * Draws one gift in the picker's grid as a picture with its name and price, or, once selected,
 * with a send button in their place. It holds no state: which gift is selected and how the sending
 * goes come from the parent, and presses go back to it through two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import type { LiveGift } from './gift-state';

interface GiftCellProps {
  gift: LiveGift;
  isSelected: boolean;
  /**
   * Disables the button, so that a second press can't send the gift again meanwhile.
   */
  sending: boolean;
  /**
   * Changes the button's text and marks it as busy. It doesn't disable the button: that depends on
   * sending alone.
   */
  confirming: boolean;
  onSelect: () => void;
  onSend: () => void;
}

/** The first press selects the gift, and another one on the button that appears then sends it. */
export function GiftCell({ gift, isSelected, sending, confirming, onSelect, onSend }: GiftCellProps) {
  const { t } = useTranslation('liveKit');
  const { giftID, name, coins, iconURL } = gift;
  // Shared by the gift and its send button, and different for each gift.
  const tapGroup = `live_kit.gift.${giftID}`;
  // Selecting hides the name and the price from sight, but the accessibility label of the picture
  // keeps both. For the button's text, confirming goes before sending: when both are set it reads
  // as confirming and is disabled as well. With the hit slop of 2 above and 6 below, the button of
  // 36 can be pressed over a height of 44.
  return (
    <View style={[styles.cell, isSelected && styles.selected]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name ?? ''} ${formatCoins(coins)} ${t('gift.currency')}`}
        accessibilityState={{ selected: isSelected }}
        analytics="live_kit.gift.select"
        onPress={onSelect}
        tapGroup={tapGroup}
        style={styles.gift}
        testID={`live-gift-${giftID}`}
      >
        <RemotePicture
          fromAnyHost
          url={iconURL}
          fit="contain"
          style={[styles.icon, !iconURL && styles.round]}
        />
        {!isSelected && (
          <>
            <Text
              variant="caption1"
              weight="medium"
              numberOfLines={2}
              adjustsFontSizeToFit
              minimumFontScale={0.8}
              style={styles.name}
            >
              {name}
            </Text>
            <CoinAmount amount={coins} coinSize={13} textStyle={styles.price} />
          </>
        )}
      </Pressable>
      {isSelected && (
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ disabled: sending, busy: sending || confirming }}
          analytics="live_kit.gift.send"
          disabled={sending}
          hitSlop={{ top: 2, bottom: 6 }}
          onPress={onSend}
          tapGroup={tapGroup}
          style={[styles.send, sending && styles.sending]}
        >
          <Text variant="caption1" weight="semiBold" numberOfLines={2} style={styles.sendLabel}>
            {t(confirming ? 'gift.confirming' : sending ? 'gift.sending' : 'gift.send')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * A quarter of the width puts four cells in a row. The border is there from the start, only
 * transparent, so selecting a gift colours it without moving anything. The minimum height keeps
 * cells from shrinking below 116 when the button replaces the name and price.
 */
const styles = StyleSheet.create({
  cell: {
    width: '25%',
    minHeight: 116,
    padding: 4,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  selected: { borderColor: PALETTE.brandSoft, backgroundColor: 'rgba(141, 53, 255, 0.24)' },
  gift: { flexGrow: 1, alignItems: 'center', gap: 2, paddingBottom: 12 },
  icon: { width: 56, height: 56 },
  round: { borderRadius: 28 },
  name: { flexGrow: 1, color: PALETTE.white, textAlign: 'center' },
  price: { color: ROOM_COLORS.soft, fontSize: 12, lineHeight: 16 },
  send: {
    minHeight: 36,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: PALETTE.brand,
  },
  sending: { opacity: 0.6 },
  sendLabel: { color: PALETTE.white, textAlign: 'center' },
});
