import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

export interface SnapScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
  // The height of each child. The list comes to rest on whole ones.
  interval: number;
  // The room before the first and after the last child.
  inset: number;
  // The child it rests on, in words.
  valueText: string;
  // Somebody asks with the keyboard to move on by so many children; by infinitely many to the end.
  onStep: (steps: number) => void;
  children: ReactNode;
}
