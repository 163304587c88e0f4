/*
 * Lays an orbit, a mark and two stars over its parent as mere decoration, which lets touches
 * through.
 */
import { StyleSheet, View } from 'react-native';
import { tarotAssets } from '../card/tarot-assets';

const { Mark, Orbit, Star } = tarotAssets;
/**
 * The orbit sticks out this far on both sides: at a width of 375 it is 430 wide and runs from
 * -27.5 to 402.5.
 */
const OVERHANG = 27.5;

/** What lies around the arc. */
export const DrawDecoration = ({ width }: { width: number }) => (
  <View style={styles.layer}>
    <View style={styles.orbit}>
      <Orbit width={width + 2 * OVERHANG} height={285} />
    </View>
    <View style={styles.mark}>
      <Mark width={30} height={30} />
    </View>
    <View style={styles.leftStar}>
      <Star width={15} height={15} />
    </View>
    <View style={styles.rightStar}>
      <Star width={12} height={12} />
    </View>
  </View>
);

/**
 * Heights count from the bottom, so the pieces keep their distance to that edge on taller screens.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  orbit: { position: 'absolute', bottom: 41, left: -OVERHANG },
  mark: { position: 'absolute', bottom: 264, alignSelf: 'center' },
  leftStar: { position: 'absolute', bottom: 167, left: 35 },
  rightStar: { position: 'absolute', bottom: 338, right: 57 },
});
