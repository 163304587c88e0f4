import { afterEach } from '@jest/globals';
import { AccessibilityInfo, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { reportFault } from '../harness/faults';
import type { NativeView } from '../harness/views';

const announced = new Set<string>();
AccessibilityInfo.announceForAccessibilityWithOptions = (words) => void announced.add(words);

const textOf = (view: NativeView): string =>
  view.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

// The texts in each of the latest views, and in those of the look before. Effects run after the render that a look
// finds, on a busy machine even after the next one.
let latest: string[][] = [];
let earlier: string[][] = [];

// The next case has to say its own.
afterEach(() => {
  announced.clear();
  latest = [];
  earlier = [];
});

/** Browsers read out an alert or a status by themselves. On phones nobody would hear of it. */
export function look(): void {
  for (const texts of earlier)
    if (texts.some(Boolean) && !texts.some((text) => announced.has(text)))
      reportFault('Not announced', texts[0]);
  earlier = latest;
  latest = [];
}

export function meet(view: NativeView): void {
  const { role, accessibilityRole = role, 'aria-live': live } = view.props;
  if (live || /^(alert|status)$/.test(accessibilityRole))
    latest.push(view.queryAll(() => true, { includeSelf: true }).map(textOf));
}

export const breaches = {
  'an alert that nobody hears': [
    <View key="" role="alert">
      <Text>It has failed</Text>
    </View>,
    /Not announced: It has failed/,
  ],
};
