import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CanvasProps {
  children: ReactNode;
  // The place and the size, in numbers.
  style: StyleProp<ViewStyle>;
  // Its first picture is on the screen.
  onDrawn?: () => void;
}

// As an import of a picture gives it, or an address.
export type PictureFile = number | string | { uri: string };
