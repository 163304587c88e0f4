/*
 * Draws the host above the grid of seats, with a press target over the whole stage while the
 * controls of a seat are open. The order of the children matters: the target comes after the host
 * and before the grid, so it covers the host, while the seats still get their own presses.
 */
import { StyleSheet, View } from 'react-native';
import { VoiceRoomHost, type VoiceRoomHostProps } from '@/features/rooms/public/seats';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { VoiceRoomSeatGrid, type VoiceRoomSeatGridProps } from './VoiceRoomSeatGrid';

interface VoiceRoomStageProps {
  host: VoiceRoomHostProps;
  /**
   * The row gap is left out because the stage sets it: 4 when compact, 18 otherwise.
   */
  seatGrid: Omit<VoiceRoomSeatGridProps, 'rowGap'>;
  /** Closes the open controls of a seat. Only there while some are open. */
  seatControlsDismiss?: { accessibilityLabel: string; analytics: AnalyticsId; onPress: () => void };
  /** On a low screen the rows stand closer. */
  isCompact?: boolean;
}

export const VoiceRoomStage = ({
  host,
  seatGrid,
  seatControlsDismiss,
  isCompact = false,
}: VoiceRoomStageProps) => (
  <View style={[styles.stage, isCompact && styles.compactStage]}>
    <VoiceRoomHost {...host} />
    {seatControlsDismiss && (
      <Pressable
        accessibilityRole="button"
        {...seatControlsDismiss}
        activeOpacity={1}
        style={StyleSheet.absoluteFill}
      />
    )}
    <VoiceRoomSeatGrid {...seatGrid} rowGap={isCompact ? 4 : 18} />
  </View>
);

/**
 * The compact style comes second in the list, so it overrides the top padding and the gap, and the
 * side padding of 16 stays.
 */
const styles = StyleSheet.create({
  stage: { paddingTop: 28, paddingHorizontal: 16, gap: 34 },
  compactStage: { paddingTop: 12, gap: 12 },
});
