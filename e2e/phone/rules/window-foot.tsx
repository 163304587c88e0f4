import { Dimensions, Platform, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaView } from 'react-native-safe-area-context';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import { type NativeView, viewsOfType } from '../harness/views';

const { bottom: buttons = 0 } = initialWindowMetrics?.insets ?? {};

// A window of its own reaches down to the edge, and what scrolls may be as high as it likes.
const isUnbound = (view: NativeView | null): boolean =>
  view !== null && (/Modal|ScrollView/.test(view.type) || isUnbound(view.parent));

/** Pages end above a phone's three buttons. What reckons with the whole window there loses its lower edge. */
export function look() {
  if (Platform.OS !== 'android') return;
  const page = Dimensions.get('window').height - buttons;
  for (const view of viewsOfType('View')) {
    const { minHeight } = StyleSheet.flatten(view.props.style) ?? {};
    if (typeof minHeight === 'number' && minHeight > page && !isUnbound(view))
      reportFault('A view higher than its page', `${minHeight} in ${page}: ${view.props.testID}`);
  }
  for (const { props } of viewsOfType('RNCSafeAreaView'))
    if (props.edges.bottom !== 'off')
      reportFault('Room for buttons that lie elsewhere', 'Take the inset from useSafeAreaInsets');
}

export const breaches: Rule['breaches'] =
  Platform.OS === 'android'
    ? {
        'a page as high as the window': [<View key="" style={{ minHeight: 844 }} />, /higher than its page/],
        "room for the page's foot twice": [<SafeAreaView key="" edges={['bottom']} />, /Room for buttons/],
      }
    : {};
