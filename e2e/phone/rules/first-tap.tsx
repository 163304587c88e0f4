import { ScrollView, TextInput } from 'react-native';
import { reportFault } from '../harness/faults';
import type { NativeView } from '../harness/views';

/** While the keyboard is up, such a list takes the first tap for itself, from windows that it holds as well. */
export function meet(view: NativeView): void {
  if (view.type !== 'TextInput') return;
  for (let around = view.parent; around; around = around.parent)
    if (around.type === 'RCTScrollView' && !around.props.keyboardShouldPersistTaps)
      reportFault('A list that takes the first tap', around.props.testID, 'around', view.props.testID);
}

export const breaches = {
  'a field in a list that takes the first tap': [
    <ScrollView key="">
      <TextInput />
    </ScrollView>,
    /takes the first tap/,
  ],
};
