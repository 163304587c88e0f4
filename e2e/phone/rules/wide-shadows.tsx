/*
 * Reports a view if any pixel length in its boxShadow, be it offset, blur or spread, is above the
 * limit.
 */
import { StyleSheet, View } from 'react-native';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import type { NativeView } from '../harness/views';

const WIDEST = 100;

/** Android blurs a shadow anew in each frame that it moves or fades. */
export function meet({ props }: NativeView): void {
  const { boxShadow = '' } = (StyleSheet.flatten(props.style) ?? {}) as { boxShadow?: unknown };
  // '0 0 250px white' gives only 250: zeros without a unit are passed over. A minus sign is
  // dropped, so -120px counts as 120.
  const lengths = String(boxShadow).match(/[\d.]+(?=px)/g) ?? [];
  if (lengths.some((length) => Number(length) > WIDEST))
    reportFault('A shadow so wide that a phone stutters over it', String(boxShadow));
}

export const breaches: Rule['breaches'] = {
  'a glow made of a shadow': [<View key="" style={{ boxShadow: '0 0 250px white' }} />, /so wide/],
};
