import { Image, Platform } from 'react-native';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import type { NativeView } from '../harness/views';

/** For weak eyes an iPhone inverts its colours, and spares only pictures that ask for it. */
export function meet({ type, props }: NativeView): void {
  const isPhoto = /Image$/.test(String(type)) && [props.source].flat().some((source) => source?.uri);
  if (Platform.OS === 'ios' && isPhoto && !props.accessibilityIgnoresInvertColors)
    reportFault('A face that turns into a negative', props.testID ?? props.accessibilityLabel);
}

export const breaches: Rule['breaches'] =
  Platform.OS === 'ios'
    ? {
        'a photo that is inverted': [
          <Image key="" source={{ uri: 'https://sandbox/mali.webp' }} />,
          /turns into a negative/,
        ],
      }
    : {};
