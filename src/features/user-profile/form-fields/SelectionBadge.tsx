/*
 * Shows whether something is selected, as an empty ring or a filled circle with a tick.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

interface SelectionBadgeProps {
  selected: boolean;
  size?: number;
}

/**
 * Both forms take up the same square, so switching doesn't move what is beside it.
 */
export const SelectionBadge = ({ selected, size = 24 }: SelectionBadgeProps) => {
  if (!selected) {
    return <View style={[styles.empty, { width: size, height: size, borderRadius: size / 2 }]} />;
  }
  // The drawing is made on a grid of 24 and scales with `size`: at 48 the tick's stroke of 2.2
  // becomes 4.4.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={PALETTE.brandVivid} />
      <Path
        d="m7 12.4 3.4 3.4L17 9"
        fill="none"
        stroke={PALETTE.white}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};

const styles = StyleSheet.create({
  empty: { borderWidth: 1, borderColor: '#D1D5DB', backgroundColor: 'rgba(255, 255, 255, 0.35)' },
});
