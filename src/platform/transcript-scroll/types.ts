import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ScrollPlace {
  // How far the rows, with the room above them, have moved out over the upper edge.
  top: number;
  // The height in which rows can be seen.
  viewport: number;
  isAtEnd: boolean;
  // Of the rows that are rendered, in their order. Phones measure a new row a moment after it is there.
  rowHeights: readonly (number | undefined)[];
}

export interface TranscriptScrollHandle {
  goToEnd(): void;
}

// Stands at its end and stays there while something grows, until somebody scrolls up. From then on, what can be
// seen stays where it is, whatever comes above or below it.
export interface TranscriptScrollViewProps {
  ref?: Ref<TranscriptScrollHandle>;
  // The rows that are rendered, and the heights of those above and below them that aren't.
  rows: readonly { id: string; content: ReactNode }[];
  spaceAbove: number;
  spaceBelow: number;
  header?: ReactNode;
  footer?: ReactNode;
  onMove: (place: ScrollPlace) => void;
  // Scrolling doesn't close the phone's keyboard.
  keepsKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
