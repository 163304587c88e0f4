import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  source: ImageSourcePropType;
  fit?: 'cover' | 'contain';
  blurRadius?: number;
  onLoad?: (size: { width: number; height: number }) => void;
  // It has been drawn.
  onDisplay?: () => void;
  // Phones alone heed these two.
  priority?: 'high';
  fadeMs?: number;
  onError?: () => void;
  // It stands in a view that `snapshotView` takes a picture of.
  isPhotographed?: boolean;
  // No copy of it may stay on the device.
  isPrivate?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}
