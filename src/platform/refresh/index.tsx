import { RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './types';

export type { PullToRefreshProps } from './types';

export const PullToRefresh = ({ color, label: _, ...props }: PullToRefreshProps) => (
  <RefreshControl {...props} colors={[color]} tintColor={color} />
);
