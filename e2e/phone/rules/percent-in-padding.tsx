import { screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { reportFault } from '../harness/faults';
import { isNative } from '../harness/views';

type Style = Record<string, unknown>;

const AXES = {
  Horizontal: { lengths: ['width', 'left', 'right'], paddings: ['Left', 'Right', 'Start', 'End'] },
  Vertical: { lengths: ['height', 'top', 'bottom'], paddings: ['Top', 'Bottom'] },
};

const styleOf = (view: typeof screen.root | null): Style => StyleSheet.flatten(view?.props.style) ?? {};
const isPercent = (length: unknown) => typeof length === 'string' && length.endsWith('%');

function nativeParent(view: typeof screen.root) {
  let { parent } = view;
  while (parent && !isNative(parent)) ({ parent } = parent);
  return parent;
}

/** Of what a list holds, phones take it of the view around the list. */
function checkLeastHeight({ type, props }: typeof screen.root) {
  const { minHeight } = StyleSheet.flatten(props.contentContainerStyle) ?? {};
  if (String(type) === 'RCTScrollView' && isPercent(minHeight))
    reportFault("A least height in percent of a list's content", minHeight, props.testID);
}

const seen = new WeakSet<typeof screen.root>();

/** Of an absolute view, phones take percentages from within its parent's padding, and browsers from the whole parent. */
export function look(): void {
  for (const view of screen.UNSAFE_root.findAll(isNative)) {
    if (seen.has(view)) continue;
    seen.add(view);
    checkLeastHeight(view);
    const style = styleOf(view);
    if (style.position !== 'absolute') continue;
    const parent = styleOf(nativeParent(view));
    for (const [axis, { lengths, paddings }] of Object.entries(AXES)) {
      const length = lengths.find((name) => isPercent(style[name]));
      const isPadded = ['', axis, ...paddings].some((side) => parent[`padding${side}`]);
      if (length && isPadded)
        reportFault('A percentage of a padded view', `${length} ${style[length]}`, parent, view.props.testID);
    }
  }
}

export const breaches = {
  "a least height in percent of a list's content": [
    <ScrollView key="" contentContainerStyle={{ minHeight: '100%' }} />,
    /A least height in percent/,
  ],
  'a percentage of a padded view': [
    <View key="" style={{ paddingTop: 10 }}>
      <View style={{ position: 'absolute', height: '100%' }} />
    </View>,
    /A percentage of a padded view: height 100%/,
  ],
};
