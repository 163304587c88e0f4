import { StyleSheet, View, type ViewProps } from 'react-native';
import { Blur } from '@/platform/blur';

// The frosted white surface under dialogs, sheets and pop-up cards.
export const GlassModalSurface = ({ style, children, ...props }: ViewProps) => (
  <View {...props} style={[styles.surface, style]}>
    <Blur intensity={80} tint="light" style={styles.blur} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  surface: {
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.8)',
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.3)',
    boxShadow: '0 10px 30px rgba(112,0,255,0.05)',
  },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
