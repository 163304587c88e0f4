/*
 * Tests how a bottom sheet treats the scroll view and the field inside it. Nothing is laid out
 * here, so the cases send the layout events themselves and read the calls on the mocked native
 * methods. Time matters too: a sheet moves for a while after it is laid out, and some calls may go
 * through only once it rests.
 */
import { jest } from '@jest/globals';
import { expect, onPhone } from '@orlavo/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, type ScrollViewInstance, TextInput } from 'react-native';
import { RoomPasswordSheet } from '@/features/rooms/access/RoomPasswordSheet';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { methodsOf } from '../harness/views';

const nothing = () => {};

onPhone('scrolls a sheet to the field that its keyboard would hide', {}, async ({ show, until }) => {
  await show(
    <BottomSheet visible onClose={nothing}>
      <SheetScrollView keyboardShouldPersistTaps="handled" testID="list">
        <TextInput allowFontScaling={false} />
      </SheetScrollView>
    </BottomSheet>,
  );
  const { scrollTo, getInnerViewRef } = methodsOf(ScrollView);
  getInnerViewRef.mockReturnValue({} as never);
  // Answers as a field 50 high whose top is at 327 in the list, so it ends at 377.
  const field = { measureLayout: (_: unknown, tell: (...box: number[]) => void) => tell(0, 327, 300, 50) };
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  // At 500 the field fits. At 295, as when a keyboard has come, 377 - 295 = 82 of it and what is
  // above are out of reach; the expected 98 leaves 16 more below it.
  for (const height of [500, 295])
    await fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { height } } });
  await until('the list to scroll', () => scrollTo.mock.lastCall);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 98 });
  // The spy sits on an object that the later cases use too.
  focused.mockRestore();
});

onPhone('gives a list its place once the sheet around it rests', {}, async ({ show, until }) => {
  const list: Pick<ScrollViewInstance, 'scrollTo'>[] = [];
  const remember = jest.fn();
  await show(
    <BottomSheet visible onClose={nothing} testID="sheet">
      <SheetScrollView ref={(it) => void (it && list.push(it))} onScroll={remember} testID="list">
        {null}
      </SheetScrollView>
    </BottomSheet>,
  );
  const { scrollTo } = methodsOf(ScrollView);
  // However long this takes, the sheet is still on its way.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await fireEvent(screen.getByTestId('sheet'), 'layout', { nativeEvent: { layout: { height: 400 } } });
  // Asked for while the sheet moves, this place has to be kept and not passed on yet.
  list[0]?.scrollTo({ y: 240 });
  // Until then the sheet holds its list at the top.
  await fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { x: 0, y: 0 } } });
  // The clock must run again before the wait below, or the sheet would never come to rest.
  clock.mockRestore();
  expect(scrollTo).not.toHaveBeenCalled();
  // Had the list told of its 0, whoever remembers the place would lose the 240.
  expect(remember).not.toHaveBeenCalled();
  await until('its place', () => scrollTo.mock.lastCall);
});

onPhone('brings up the number pad for a password once its sheet can have it', {}, async ({ show, until }) => {
  await show(
    <RoomPasswordSheet
      visible
      value=""
      status="default"
      onChange={nothing}
      onSubmit={nothing}
      onCancel={nothing}
    />,
  );
  // The focus does not come with the first render, so it is waited for.
  await until('the focus', () => methodsOf(TextInput).focus.mock.lastCall);
});
