import { ScrollView, View } from 'react-native';
import { inertProps } from '../inert';
import { STEP_ACTIONS } from '../screen-reader/step-actions';
import type { SnapScrollViewProps } from './types';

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
    accessibilityActions={STEP_ACTIONS}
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
