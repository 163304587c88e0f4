/*
 * Maps a score to one of eleven stepped pictures, or to a fallback, and draws it whole inside a
 * box that the caller sizes.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { homeAssets } from '@/ui/pictures/images/home';

/**
 * Must stay ascending, as the first match wins, and each step needs a picture under `ip` and its
 * number.
 */
export const heroIllustrationThresholds = [50, 55, 60, 65, 70, 75, 80, 85, 90, 95, 100] as const;

/**
 * Rounds up to a step: 72 gives 75, 75 stays 75, 20 gives 50 and 104 gives 100.
 */
export const getHeroIllustrationThreshold = (score?: number) =>
  score !== undefined && Number.isFinite(score)
    ? (heroIllustrationThresholds.find((threshold) => score <= threshold) ?? 100)
    : undefined;

export function getHeroIllustrationSource(
  score?: number,
  fallback: ImageSourcePropType = homeAssets.heroIllustration,
) {
  const threshold = getHeroIllustrationThreshold(score);
  // A truth test is enough, since no step is 0.
  return threshold ? homeAssets.heroIllustrations[`ip${threshold}`] : fallback;
}

interface IllustrationProps {
  fortuneScore?: number;
  fallbackSource?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  opacity?: number;
  testID?: string;
}

export const FortuneHeroIllustration = ({
  fortuneScore,
  fallbackSource,
  containerStyle,
  imageStyle,
  opacity = 1,
  testID,
}: IllustrationProps) => (
  <View style={containerStyle}>
    <Image
      source={getHeroIllustrationSource(fortuneScore, fallbackSource)}
      resizeMode="contain"
      style={[styles.picture, { opacity }, imageStyle]}
      testID={testID}
    />
  </View>
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
