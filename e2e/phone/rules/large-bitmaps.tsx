import { Dimensions, Platform, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Svg } from '@/platform/vector';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import { viewsOfType } from '../harness/views';

const MOST_WINDOWS = 2;

// The processor fills a bitmap of their whole size, while everything waits, and the memory keeps it.
const DRAWN_IN_SOFTWARE = [
  'RNSVGSvgView',
  'RNSVGSvgViewAndroid',
  ...(Platform.OS === 'ios' ? ['ViewManagerAdapter_ExpoLinearGradient'] : []),
];

export function look(): void {
  const window = Dimensions.get('window');
  for (const type of DRAWN_IN_SOFTWARE)
    for (const { props } of viewsOfType(type)) {
      const { width, height } = (StyleSheet.flatten(props.style) ?? {}) as Record<string, unknown>;
      if (typeof width !== 'number' || typeof height !== 'number') continue;
      if (width * height > MOST_WINDOWS * window.width * window.height)
        reportFault('A drawing that fills the memory', `${type}, ${width} by ${height} points`);
    }
}

export const breaches: Rule['breaches'] = {
  'a drawing larger than two windows': [<Svg key="" width={900} height={900} />, /fills the memory/],
  ...(Platform.OS === 'ios' && {
    'a gradient larger than two windows': [
      <Gradient key="" colors={['#000', '#fff']} style={{ width: 900, height: 900 }} />,
      /fills the memory/,
    ],
  }),
};
