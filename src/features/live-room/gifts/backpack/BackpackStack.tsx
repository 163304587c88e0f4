/*
 * Draws one stack of the backpack as a tile with the gift's picture, its name and how many are
 * owned. It keeps no state: the caller says whether it is selected or locked, and a press reports
 * back the gift's id.
 */
import type { GameBackpackItem } from '@orlavo/shared-types/game-backpack';
import { StyleSheet } from 'react-native';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface BackpackStackProps {
  item: GameBackpackItem;
  isSelected: boolean;
  disabled: boolean;
  /**
   * Given the id rather than nothing, so that one handler can serve every tile of the grid.
   */
  onPress: (giftId: string) => void;
}

export function BackpackStack({
  item: { gift, quantity },
  isSelected,
  disabled,
  onPress,
}: BackpackStackProps) {
  const { giftId, displayName, iconUrl } = gift;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${displayName} × ${quantity}`}
      accessibilityState={{ selected: isSelected, disabled }}
      analytics={{ name: 'game_backpack.panel.select_gift', params: { giftId } }}
      disabled={disabled}
      onPress={() => onPress(giftId)}
      style={[styles.stack, isSelected && styles.selected, disabled && styles.dimmed]}
      testID={`game-backpack-${giftId}`}
    >
      <GiftVisual giftId={giftId} iconUrl={iconUrl} size={50} />
      <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.name}>
        {displayName}
      </Text>
      <Text variant="caption1" weight="regular" style={styles.muted}>
        {`× ${quantity}`}
      </Text>
    </Pressable>
  );
}

/**
 * A width of 25% puts four tiles in a row. The border is there from the start, only transparent,
 * so selecting a tile colours it without moving its content by 2 points.
 */
const styles = StyleSheet.create({
  name: { color: PALETTE.white, textAlign: 'center' },
  muted: { color: ROOM_COLORS.soft },
  stack: {
    width: '25%',
    height: 104,
    padding: 4,
    alignItems: 'center',
    gap: 2,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  selected: { borderColor: PALETTE.brandSoft, backgroundColor: 'rgba(141, 53, 255, 0.24)' },
  dimmed: { opacity: 0.45 },
});
