/*
 * Lays out the seats of a room in wrapping rows, or shows one line of text when the room isn't
 * available.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { roomTextStyles } from '../look';
import { VoiceRoomSeat, type VoiceRoomSeatProps } from './VoiceRoomSeat';

export interface VoiceRoomSeatGridProps {
  items: readonly (VoiceRoomSeatProps & { key: string })[];
  roomAvailable: boolean;
  /**
   * Shown only while `roomAvailable` is false. An empty `items` with an available room draws a
   * grid without seats and without this text.
   */
  emptyLabel: string;
  /** The controls of a seat are open, over what surrounds it. */
  activeTooltip: boolean;
  rowGap: number;
}

export function VoiceRoomSeatGrid({
  items,
  roomAvailable,
  emptyLabel,
  activeTooltip,
  rowGap,
}: VoiceRoomSeatGridProps) {
  if (!roomAvailable) {
    return (
      <Text variant="footnote" style={[roomTextStyles.overPicture, styles.empty]}>
        {emptyLabel}
      </Text>
    );
  }
  // `key` is taken out of each item because React wants it given by itself, not spread with the
  // other props.
  return (
    <View style={[styles.grid, { rowGap }, activeTooltip && styles.raised]} testID="party-room-seats">
      {items.map(({ key, ...seat }) => (
        <VoiceRoomSeat key={key} {...seat} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { textAlign: 'center' },
  // Presses between the seats fall through to what closes the open controls.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  raised: { zIndex: 1 },
});
