/*
 * Shows a pill for side "a" and one for side "b" and reports presses through onChange. It keeps no
 * state, so the other pill lights up only once the caller passes the new activeSide back.
 */
import { StyleSheet, View } from 'react-native';
import type { PairSide } from '../chart-data/parameter-models';
import { PairSideToggle } from '../layout/PairSideToggle';

interface PairSideSwitcherProps {
  activeSide: PairSide;
  /**
   * Labels change the wording only; test ids and analytics names still go by "a" and "b".
   */
  labels?: Record<PairSide, string>;
  /**
   * Pressing the pill that is already active calls this too.
   */
  onChange: (side: PairSide) => void;
}

export const PairSideSwitcher = ({
  activeSide,
  labels = { a: 'A盘', b: 'B盘' },
  onChange,
}: PairSideSwitcherProps) => (
  <View style={styles.group} testID="pair-side-switcher-group">
    {(['a', 'b'] as const).map((side) => (
      <PairSideToggle
        accessibilityLabel={`Parameters side ${side.toUpperCase()}: ${labels[side]}`}
        active={side === activeSide}
        analytics={`astrology.pair_side_switcher.select_side_${side}`}
        key={side}
        label={labels[side]}
        onPress={() => onChange(side)}
        testID={`pair-side-switcher-${side}`}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginBottom: 16 },
});
