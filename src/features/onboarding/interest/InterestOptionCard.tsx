import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface InterestOptionCardProps {
  title: string;
  description: string;
  gradientColors: readonly [string, string];
  gradientStart?: { x: number; y: number };
  gradientEnd?: { x: number; y: number };
  imageSource: ImageSourcePropType;
  imageSize: number;
  titleTop: number;
  width: number;
  selected: boolean;
  testID: string;
  onPress: () => void;
}

// Long words of some languages need a smaller title from here on.
const NARROW_WIDTH = 150;

export const InterestOptionCard = ({
  title,
  description,
  gradientColors,
  gradientStart = { x: 0, y: 0 },
  gradientEnd = { x: 1, y: 1 },
  imageSource,
  imageSize,
  titleTop,
  width,
  selected,
  testID,
  onPress,
}: InterestOptionCardProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={`${title}. ${description}`}
    accessibilityState={{ checked: selected, selected }}
    analytics="onboarding.interest.select_option"
    onPress={onPress}
    style={{ width }}
    testID={testID}
  >
    <Gradient colors={gradientColors} start={gradientStart} end={gradientEnd} style={styles.card}>
      <Image source={imageSource} style={[styles.picture, { width: imageSize, height: imageSize }]} />
      <View style={[styles.texts, { top: titleTop }]}>
        <Text style={[styles.title, width < NARROW_WIDTH && styles.smallTitle]}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <View style={[styles.border, selected && styles.selectedBorder]} />
    </Gradient>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { height: 150, borderRadius: 24, borderCurve: 'continuous', overflow: 'hidden' },
  border: {
    ...StyleSheet.absoluteFill,
    borderRadius: 24,
    borderCurve: 'continuous',
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.7)',
  },
  selectedBorder: { borderWidth: 2, borderColor: PALETTE.brandBright },
  picture: { position: 'absolute', right: 4, bottom: 3 },
  texts: { position: 'absolute', left: 14, right: 6 },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 16, lineHeight: 21 },
  smallTitle: { fontSize: 13, lineHeight: 18 },
  description: {
    marginTop: 2,
    color: PALETTE.inkMuted,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 11,
    lineHeight: 15,
  },
});
