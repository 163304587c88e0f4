import { Platform, ScrollView, View } from 'react-native';
import { inertProps } from '../inert';
import type { SnapScrollViewProps } from './types';

// An iPhone knows them by the role, and would offer them once more by these names.
const ACTIONS = Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined;

/**
 * A list that a finger flings, and that always comes to rest on a whole row. To a screen reader it is one control:
 * reading row after row would turn it.
 */
export const SnapScrollView = ({
  interval,
  inset,
  valueText,
  onStep,
  style,
  ...props
}: SnapScrollViewProps) => (
  <View
    accessible
    accessibilityRole="adjustable"
    accessibilityValue={{ text: valueText }}
    accessibilityLiveRegion="polite"
    accessibilityActions={ACTIONS}
    onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
    style={style}
  >
    <ScrollView
      {...props}
      {...inertProps(true)}
      snapToInterval={interval}
      decelerationRate="fast"
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingVertical: inset }}
    />
  </View>
);
