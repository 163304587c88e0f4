import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  // Names the control for those who can't pull.
  label: string;
  // How far below the upper edge the spinner turns, under a header that floats.
  progressViewOffset?: number;
  // The scroll view hands these two to its `refreshControl`.
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
