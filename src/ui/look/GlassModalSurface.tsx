/*
 * Draws the panel's ground first and the children after it, so they lie over it. The ground fills
 * the panel and takes no touches. Place, size and corner radius come from the caller's `style`,
 * and `overflow: 'hidden'` cuts the blur or gradient to those corners.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Blur } from '@/platform/blur';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { ROOM_SHEET } from './room-look';
import { DARK_SHEET } from './sheet-colors';

interface GlassModalSurfaceProps extends ViewProps {
  // Over a dark room: as dark as the sheets there.
  onDark?: boolean;
}

/** The surface under dialogs, sheets and pop-up cards: frosted white, if not `onDark`. */
export const GlassModalSurface = ({ onDark, style, children, ...props }: GlassModalSurfaceProps) => (
  <View {...props} style={[styles.surface, style, onDark && styles.dark]}>
    {onDark ? (
      <Gradient colors={ROOM_SHEET} {...DOWNWARDS} style={styles.ground} />
    ) : (
      <Blur isUnderWords intensity={80} tint="light" style={styles.ground} />
    )}
    {children}
  </View>
);

/**
 * `dark` stands after the caller's style in the list, so with `onDark` its background, border
 * colour and shadow win over the caller's.
 */
const styles = StyleSheet.create({
  surface: {
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.8)',
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.3)',
    boxShadow: '0 10px 30px rgba(112,0,255,0.05)',
  },
  dark: {
    backgroundColor: ROOM_SHEET[1],
    borderColor: DARK_SHEET.hairline,
    boxShadow: '0 12px 40px rgba(0, 0, 0, 0.5)',
  },
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
