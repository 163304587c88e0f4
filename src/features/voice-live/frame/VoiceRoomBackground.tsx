/*
 * Fills its parent with a picture, cropped to cover and optionally blurred, under a veil of 30%
 * black. The veil is the second child because later siblings paint on top.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture';

interface VoiceRoomBackgroundProps {
  source: ImageSourcePropType;
  blurRadius?: number;
}

export const VoiceRoomBackground = ({ source, blurRadius }: VoiceRoomBackgroundProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Picture source={source} blurRadius={blurRadius} fit="cover" style={StyleSheet.absoluteFill} />
    <View style={[StyleSheet.absoluteFill, styles.veil]} />
  </View>
);

const styles = StyleSheet.create({ veil: { backgroundColor: 'rgba(0, 0, 0, 0.3)' } });
