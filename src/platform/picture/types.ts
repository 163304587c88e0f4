import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  fit?: 'cover' | 'contain';
  blurRadius?: number;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}
