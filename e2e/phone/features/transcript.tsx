/*
 * Checks which messages a transcript reports as in view, and that a jump in a long one does not
 * shift it. Nothing scrolls by itself here: the test sends the scroll event, works out from the
 * styles where each row lies, and compares the place of one row before and after.
 */
import { expect, onPhone } from '@orlavo/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { TranscriptList } from '@/ui/lists/TranscriptList';
import { Text } from '@/ui/text/Text';
import type { NativeView } from '../harness/views';

/**
 * The full stop ends the number, so that 'Row 1.' is not found in 'Row 19.'.
 */
const rowsUpTo = (count: number) => Array.from({ length: count }, (_, index) => ({ id: `Row ${index}.` }));
const ROW_HEIGHT = 120;
const Row = ({ id }: { id: string }) => <Text style={{ height: ROW_HEIGHT }}>{id}</Text>;

onPhone('tells which messages are in view before anybody scrolls', {}, async ({ show, until }) => {
  let visible: string[] = [];
  const note = (ids: string[]) => {
    visible = ids;
  };
  await show(
    <TranscriptList items={rowsUpTo(2)} renderItem={Row} onVisibleIdsChange={note} style={{ height: 700 }} />,
  );
  // Two rows of 120 take 240 of the 700, so both fit.
  await until('both rows to be in view', () => visible.length === 2);
});

const WINDOW = { width: 360, height: 700 };

/** Where the native children of the list lie, one below the other. What only takes room has no view on a phone. */
function measureChildren(list: NativeView) {
  let bottom = 0;
  return list
    .queryAll(() => true)[0]
    ?.children.flatMap((child) => {
      const { props, children } = child as NativeView;
      // A child without a height of its own counts as a row if it holds something, else as 0. A
      // spacer of 1200 puts the row after it from 1200 to 1320.
      const { marginTop = 0, height = children.length > 0 ? ROW_HEIGHT : 0 } = props.style ?? {};
      const top = bottom + marginTop;
      bottom = top + height;
      // Spacers are left out only after their height has been added, or the rows below would seem
      // too high.
      return props.collapsable === false || props.onLayout ? { child, top, bottom } : [];
    });
}

onPhone('stays where it has jumped to in a long conversation', {}, async ({ show, see, seeNo }) => {
  await show(<TranscriptList items={rowsUpTo(200)} renderItem={Row} testID="talk" />);
  // 200 rows of 120 make 24000, so the jump to the end goes to 23300.
  const contentSize = { width: WINDOW.width, height: 200 * ROW_HEIGHT };
  const jumps: [number, string, string][] = [
    [0, 'Row 0.', 'Row 199.'],
    [contentSize.height - WINDOW.height, 'Row 199.', 'Row 0.'],
  ];
  for (const [y, wanted, gone] of jumps) {
    // Seen first, so that its absence afterwards means something. The first round also shows that
    // the list begins at its end.
    await see(gone);
    const list = screen.getByTestId('talk');
    const { minIndexForVisible } = list.props.maintainVisibleContentPosition;
    const candidates = measureChildren(list)?.slice(minIndexForVisible) ?? [];
    // The native list holds the first child, from the given index on, that reaches below the
    // offset. If none does, the last one stands for it.
    const held = candidates.find(({ bottom }) => bottom > y) ?? candidates.at(-1);
    await fireEvent.scroll(list, {
      nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement: WINDOW },
    });
    await see(wanted);
    await seeNo(gone);
    // Looked up by the view itself and not by its text, since the native side holds on to views.
    const after = measureChildren(list)?.find(({ child }) => child === held?.child);
    // An iPhone has given the view of a row that has gone to another one, and moves the list there.
    if (after || Platform.OS === 'ios') expect(after?.top).toBe(held?.top);
  }
});
