import { Platform, RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './types';

export type { PullToRefreshProps } from './types';

// An iPhone's spinner takes room of its own, and moves the list down.
export const liesOverList = Platform.OS !== 'ios';

export const PullToRefresh = ({ color, label: _, ...props }: PullToRefreshProps) => (
  <RefreshControl {...props} colors={[color]} tintColor={color} />
);
