/*
 * Walks the page's native views and reports percentages that would come out differently on a phone
 * than in a browser. Each view passes two tests: a list's content for a least height in percent,
 * and an absolutely placed view for a percentage along an axis on which its parent is padded.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { reportFault } from '../harness/faults';
import { type NativeView, nativeViews } from '../harness/views';

type Style = Record<string, unknown>;

const AXES = {
  Horizontal: { lengths: ['width', 'left', 'right'], paddings: ['Left', 'Right', 'Start', 'End'] },
  Vertical: { lengths: ['height', 'top', 'bottom'], paddings: ['Top', 'Bottom'] },
};

/**
 * The root has no parent and many views have no style; both give an empty object, so callers can
 * read any property.
 */
const styleOf = (view: NativeView | null): Style => StyleSheet.flatten(view?.props.style) ?? {};
const isPercent = (length: unknown) => typeof length === 'string' && length.endsWith('%');

/** Of what a list holds, phones take it of the view around the list. */
function checkLeastHeight({ type, props }: NativeView) {
  const { minHeight } = StyleSheet.flatten(props.contentContainerStyle) ?? {};
  if (type === 'RCTScrollView' && isPercent(minHeight))
    reportFault("A least height in percent of a list's content", minHeight, props.testID);
}

/**
 * Kept between calls of look, so a view already met is judged once, by the style it had then.
 */
const seen = new WeakSet<NativeView>();

/** Of an absolute view, phones take percentages from within its parent's padding, and browsers from the whole parent. */
export function look(): void {
  for (const view of nativeViews()) {
    if (seen.has(view)) continue;
    seen.add(view);
    checkLeastHeight(view);
    const style = styleOf(view);
    if (style.position !== 'absolute') continue;
    const parent = styleOf(view.parent);
    for (const [axis, { lengths, paddings }] of Object.entries(AXES)) {
      const length = lengths.find((name) => isPercent(style[name]));
      // The empty side stands for plain `padding`. With paddingTop 10, height 100% is reported but
      // width 100% isn't, and a padding of 0 doesn't count.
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
