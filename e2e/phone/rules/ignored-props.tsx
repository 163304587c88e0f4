import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { BlurTargetView } from 'expo-blur';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { reportFault } from '../harness/faults';
import type { NativeView } from '../harness/views';

const list = readFileSync(resolve(__dirname, '../../../tools/phone/ignored-props.txt'), 'utf8');
// An iPhone's views all know what a plain one does, but for what browsers say of it and blur.
const ignored = new Set(
  Platform.OS === 'ios'
    ? [
        ...(list.match(/.*\.(aria-.*|filter)/g) ?? []),
        // They cut off what lies around them.
        'ViewManagerAdapter_ExpoImage.boxShadow',
        'ViewManagerAdapter_ExpoLinearGradient.boxShadow',
      ]
    : list.split('\n'),
);

// Nobody misses them: the view does so anyway, or says it in another way as well.
const HARMLESS = /\.(accessible|aria-live|collapsable|focusable|overflow)$|^RCTScrollView\.aria-hidden$/;

/** A native view takes no notice of what it doesn't know, and says nothing. */
export function meet({ type, props }: NativeView): void {
  // The spinner's style goes to a plain view around it.
  const style = type === 'ActivityIndicator' ? {} : StyleSheet.flatten(props.style);
  for (const [prop, value] of Object.entries({ ...props, ...style })) {
    const name = `${type}.${prop}`;
    if (value && value !== 'auto' && ignored.has(name) && !HARMLESS.test(name))
      reportFault('Ignored', name, props.testID ?? props.accessibilityLabel ?? '');
  }
}

export const breaches = {
  'a blur that is only a style': [<View key="" style={{ filter: 'blur(8px)' }} />, /Ignored: View.filter/],
  'a property that its view ignores':
    Platform.OS === 'ios'
      ? [<ActivityIndicator key="" aria-hidden />, /Ignored: ActivityIndicator.aria-hidden/]
      : [<BlurTargetView key="" pointerEvents="none" />, /Ignored: \w+_ExpoBlur.pointerEvents/],
};
