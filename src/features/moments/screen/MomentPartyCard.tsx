/*
 * Draws one square history card, with an outline when it is selected and a checkbox mark while a
 * selection is going on. It holds no state: the parent says whether selecting is on and whether
 * this card is chosen. The card and its mark call the same onPress, so the parent decides what a
 * press means in each mode.
 */
import { StyleSheet, View } from 'react-native';
import { RoomCardFace } from '@/features/rooms/public/card';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { Pressable } from '@/ui/press/Pressable';
import type { PartyHistoryItem } from '../history/load-party-history';

interface MomentPartyCardProps {
  item: PartyHistoryItem;
  width: number;
  isSelecting: boolean;
  isSelected: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/**
 * The heat is null while selecting, 0 for a closed room and the item's audience count otherwise.
 * The mark is a sibling of the card's Pressable, not a child, which makes it a control of its own
 * for screen readers and keeps the card's clipping away from it.
 */
export function MomentPartyCard({
  item,
  width,
  isSelecting,
  isSelected,
  onPress,
  onLongPress,
}: MomentPartyCardProps) {
  const { t } = useTranslation('moments');
  const { title, coverUrl, mediaMode, status } = item.room;
  const isClosed = status === 'closed';
  return (
    <View style={{ width, height: width }}>
      <Pressable
        analytics="moments.party.press"
        accessibilityRole="button"
        accessibilityState={isSelecting ? { selected: isSelected } : undefined}
        // What a long press is for. Nothing else says that there is one.
        accessibilityActions={isSelecting ? undefined : [{ name: 'longpress', label: t('actions.delete') }]}
        onAccessibilityAction={onLongPress}
        onPress={onPress}
        onLongPress={onLongPress}
        style={styles.card}
      >
        <RoomCardFace
          title={title}
          coverUrl={coverUrl}
          mediaMode={mediaMode}
          heat={isSelecting ? null : isClosed ? 0 : item.audienceCount}
          isClosed={isClosed}
        />
        {isSelected && <View style={styles.outline} />}
      </Pressable>
      {isSelecting && <SelectionMark accessibilityLabel={title} isSelected={isSelected} onPress={onPress} />}
    </View>
  );
}

interface SelectionMarkProps {
  accessibilityLabel: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Places itself 8 from the top right corner of its parent. At 24 wide with a hitSlop of 10 on each
 * side, it takes touches over 44 by 44. The caller's props come first, so they can't replace the
 * role or the checked state.
 */
export const SelectionMark = ({ isSelected, ...props }: SelectionMarkProps) => (
  <Pressable
    {...props}
    analytics="moments.selection.toggle"
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isSelected }}
    hitSlop={10}
    style={[styles.mark, isSelected && styles.ticked]}
  >
    {isSelected && <Glyph of={checkmark} size={16} color={PALETTE.white} />}
  </Pressable>
);

/**
 * Shared by the card and its outline, so that the border follows the clipped corners.
 */
const RADIUS = 20;

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: RADIUS, overflow: 'hidden' },
  outline: {
    ...StyleSheet.absoluteFill,
    borderRadius: RADIUS,
    borderWidth: 3,
    borderColor: PALETTE.brandLight,
  },
  mark: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  ticked: { backgroundColor: PALETTE.brand },
});
