import { BlurView } from 'expo-blur';
import { Platform } from 'react-native';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import type { NativeView } from '../harness/views';

/** Before Android 12, this way draws the whole page by the processor for each frame, and breaks off at a picture. */
export function meet({ props }: NativeView): void {
  if (props.blurMethod === 'dimezisBlurView')
    reportFault('A blur that an older phone stutters over', props.testID);
}

export const breaches: Rule['breaches'] =
  Platform.OS === 'android'
    ? {
        'a blur for new phones alone': [
          <BlurView key="" blurMethod="dimezisBlurView" blurTarget={{ current: null }} />,
          /stutters over/,
        ],
      }
    : {};
