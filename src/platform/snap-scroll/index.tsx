import { ScrollView } from 'react-native';
import type { SnapScrollViewProps } from './types';

// A list that a finger flings, and that always comes to rest on a whole row.
export const SnapScrollView = ({
  interval,
  inset,
  valueText: _valueText,
  onStep: _onStep,
  ...props
}: SnapScrollViewProps) => (
  <ScrollView
    {...props}
    snapToInterval={interval}
    decelerationRate="fast"
    nestedScrollEnabled
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ paddingVertical: inset }}
  />
);
