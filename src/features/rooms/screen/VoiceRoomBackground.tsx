/*
 * Fills its parent with a picture, blurred on request, under a veil of 30% black that darkens it
 * for whatever is drawn on top.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture';

interface VoiceRoomBackgroundProps {
  source: ImageSourcePropType;
  blurRadius?: number;
}

/**
 * Both layers cover the same frame, so the veil must come second to lie over the picture.
 */
export const VoiceRoomBackground = ({ source, blurRadius }: VoiceRoomBackgroundProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Picture source={source} blurRadius={blurRadius} fit="cover" style={styles.picture} />
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
  </View>
);

const styles = StyleSheet.create({
  // A picture of the app's has a size of its own.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
