import { StyleSheet } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';

// What scrolls towards the foot of a page fades into its background, which has this colour there.
const COLORS = ['rgba(240, 232, 254, 0)', 'rgb(240, 232, 254)'];
export const FADE_HEIGHT = 24;

/**
 * The first child of a foot that stays below a scrolled page. The page leaves `FADE_HEIGHT` free at its end.
 */
export const FadeAbove = ({ colors = COLORS }: { colors?: string[] }) => (
  <Gradient {...DOWNWARDS} colors={colors} style={styles.fade} />
);

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: -FADE_HEIGHT,
    height: FADE_HEIGHT,
    pointerEvents: 'none',
  },
});
