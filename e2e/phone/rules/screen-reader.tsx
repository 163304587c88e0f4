/*
 * Judges one native view at a time by its accessibility props. The first three tests run on both
 * systems; those after the early return concern only controls on iOS, where a view's ancestors
 * matter too.
 */
import { Platform, Pressable, TextInput, View } from 'react-native';
import { reportFault } from '../harness/faults';
import type { NativeView } from '../harness/views';

const nameOf = ({ type, props }: NativeView) =>
  props.accessibilityLabel ?? props['aria-label'] ?? props.testID ?? type;

/**
 * A child's label stands in for all that lies within it, so the descent ends there. The view's own
 * label isn't looked at, which is why meet tests it separately.
 */
const wordsIn = (view: NativeView): string =>
  view.children
    .map((child) => (typeof child === 'string' ? child : (child.props.accessibilityLabel ?? wordsIn(child))))
    .join('');

/** What a screen reader would stumble over. */
export function meet(view: NativeView): void {
  const { accessible, focusable, onClick, onAccessibilityTap, accessibilityState, accessibilityLabel } =
    view.props;
  // Only an explicit false counts here: a view that leaves `accessible` unset passes both this
  // test and the next.
  if (accessible === false && focusable) reportFault('An unnamed button, on Android', nameOf(view));
  if (accessible === false && accessibilityLabel)
    reportFault('Read out all the same, on Android', nameOf(view));
  if (accessible && onClick && !accessibilityLabel && !wordsIn(view))
    reportFault('A button without a name', nameOf(view));
  // A text field is a control even without onClick, so the test of its ancestors covers it.
  const isControl = (accessible && onClick) || view.type === 'TextInput';
  if (Platform.OS !== 'ios' || !isControl) return;
  if (onClick && !onAccessibilityTap && !accessibilityState?.disabled)
    reportFault('A control that presses what lies over it', nameOf(view));
  // Starts at the parent, as a control doesn't hide itself, and ends at an ancestor whose contents
  // are hidden from the screen reader anyway.
  for (let around = view.parent; around && !around.props.accessibilityElementsHidden; around = around.parent)
    if (around.props.accessible)
      reportFault('Hidden by what is read as one', `${nameOf(view)} in ${nameOf(around)}`);
}

export const breaches = {
  'a hidden control that takes the focus': [<Pressable key="" accessible={false} />, /An unnamed button/],
  'a hidden control that has a name': [
    <View key="" accessible={false} accessibilityLabel="Close" />,
    /Read out all the same/,
  ],
  'a button with a picture alone': [<Pressable key="" onPress={() => {}} />, /A button without a name/],
  ...(Platform.OS === 'ios' && {
    'a control that a screen reader presses by its place': [
      <Pressable key="" onPress={() => {}} />,
      /presses what lies over it/,
    ],
    'a field in a control': [
      <View key="" accessible>
        <TextInput />
      </View>,
      /Hidden by what is read as one/,
    ],
  }),
};
