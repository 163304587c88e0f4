import { StyleSheet, View } from 'react-native';
import { VoiceRoomSeat, type VoiceRoomSeatProps } from './VoiceRoomSeat';

export interface VoiceRoomSeatGridProps {
  items: readonly (VoiceRoomSeatProps & { key: string })[];
  /** The controls of a seat are open, over what surrounds it. */
  activeTooltip: boolean;
  rowGap: number;
}

export function VoiceRoomSeatGrid({ items, activeTooltip, rowGap }: VoiceRoomSeatGridProps) {
  return (
    <View style={[styles.grid, { rowGap }, activeTooltip && styles.raised]} testID="party-room-seats">
      {items.map(({ key, ...seat }) => (
        <VoiceRoomSeat key={key} {...seat} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Presses between the seats fall through to what closes the open controls.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  raised: { zIndex: 1 },
});
