import { Platform, TextInput } from 'react-native';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import type { NativeView } from '../harness/views';

/** An iPhone's number pad has no return key. It gets one above it, in English unless the field names it. */
export function meet({ type, props }: NativeView): void {
  const { keyboardType, returnKeyType, inputAccessoryViewButtonLabel, testID } = props;
  const hasNoKey = String(type) === 'TextInput' && /-pad$/.test(keyboardType);
  if (Platform.OS === 'ios' && hasNoKey && returnKeyType && !inputAccessoryViewButtonLabel)
    reportFault('A return key in English', testID);
}

export const breaches: Rule['breaches'] =
  Platform.OS === 'ios'
    ? {
        "a number pad's key without a name": [
          <TextInput key="" allowFontScaling={false} keyboardType="number-pad" returnKeyType="done" />,
          /A return key in English/,
        ],
      }
    : {};
