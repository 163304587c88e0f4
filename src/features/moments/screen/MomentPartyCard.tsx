import { StyleSheet, View } from 'react-native';
import { LiveRoomTypeTag } from '@/features/party/public/room-type-tag';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { checkmark } from '@/ui/glyphs/checkmark';
import { flame } from '@/ui/glyphs/flame';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import type { PartyHistoryItem } from '../history/load-party-history';

// Dark behind the tags and the title, whatever the cover.
const SHADE = ['rgba(20, 6, 48, 0.4)', 'rgba(20, 6, 48, 0)', 'rgba(20, 6, 48, 0.1)', 'rgba(20, 6, 48, 0.9)'];

interface MomentPartyCardProps {
  item: PartyHistoryItem;
  width: number;
  isSelecting: boolean;
  isSelected: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

export function MomentPartyCard({
  item,
  width,
  isSelecting,
  isSelected,
  onPress,
  onLongPress,
}: MomentPartyCardProps) {
  const { title, coverUrl, mediaMode, status } = item.room;
  const isClosed = status === 'closed';
  return (
    <View style={{ width, height: width }}>
      <Pressable
        analytics="moments.party.press"
        accessibilityRole="button"
        accessibilityState={isSelecting ? { selected: isSelected } : undefined}
        onPress={onPress}
        onLongPress={onLongPress}
        style={styles.card}
      >
        <RemotePicture url={coverUrl?.trim()} fallback={sharedAssets.avatar} style={styles.picture} />
        {isClosed && <View style={styles.closed} testID="moment-room-closed" />}
        <Gradient
          colors={SHADE}
          start={{ x: 0, y: 0 }}
          end={{ x: 0, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.tags}>
          <LiveRoomTypeTag mediaMode={mediaMode} />
          {!isSelecting && (
            <View style={styles.audience}>
              <Glyph of={flame} size={12} color={PALETTE.pink} />
              <Text variant="caption1" weight="regular" style={styles.light}>
                {isClosed ? 0 : item.audienceCount}
              </Text>
            </View>
          )}
        </View>
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.light}>
          {title}
        </Text>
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

const RADIUS = 20;

const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'space-between', padding: 10, borderRadius: RADIUS, overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, width: 'auto', height: 'auto' },
  closed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(110, 110, 118, 0.7)' },
  tags: { flexDirection: 'row', justifyContent: 'space-between' },
  audience: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  light: { color: PALETTE.white },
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
