/*
 * Tests how sheets behave as windows over the page: where a toast is drawn, who is told of a
 * close, and whether a swipe still reaches the page beneath. The sheets are controlled by their
 * visible prop, so the tests open and close them by showing them again with other props.
 */
import { expect, onPhone } from '@orlavo/phone';
import { screen, within } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { showInfoToast } from '@/store/toast.store';
import { BottomSelectionSheet } from '@/ui/overlays/BottomSelectionSheet';
import { goBackFrom, viewsOfType } from '../harness/views';

/**
 * Reads the tree anew at each call, since windows come and go during a test.
 */
const windows = () => viewsOfType(Platform.OS === 'ios' ? 'RNSFullWindowOverlay' : 'Modal');

onPhone('shows a toast over the topmost sheet, and tells who closed one', {}, async (phone) => {
  const closed: string[] = [];
  // Both sheets stay in the tree, Upper first, and only their visibility changes. Lower is opened
  // before Upper, so the topmost one can't be told from the order in the tree.
  const sheets = (...open: string[]) =>
    ['Upper', 'Lower'].map((title) => (
      <BottomSelectionSheet
        key={title}
        title={title}
        visible={open.includes(title)}
        onClose={() => closed.push(title)}
      >
        {null}
      </BottomSelectionSheet>
    ));
  await phone.show(sheets('Lower'));
  await phone.show(sheets('Lower', 'Upper'));
  const upper = await phone.until('a window', () => windows()[0]);
  const blurs = viewsOfType('View').filter(({ props }) => 'blurMethod' in props);
  // Without this the loop below would pass on an empty list.
  expect(blurs).not.toEqual([]);
  for (const { props } of blurs) expect(props.blurTarget).toBeDefined();

  showInfoToast('Saved');
  await phone.see('Saved');
  // One copy on the whole screen and the same one in the upper window. A toast in the lower sheet
  // would give 1 and 0.
  expect([screen, within(upper)].map((place) => place.queryAllByText('Saved').length)).toEqual([1, 1]);

  await goBackFrom(within(upper).getByText('Upper'));
  await phone.until('the close to be told', () => closed.length > 0);
  await phone.show(sheets());
  await phone.until('the windows to go', () => windows().length === 0);
  // Both sheets were then closed through their props, which must not be told as a close by the
  // user.
  expect(closed).toEqual(['Upper']);
});

onPhone('keeps the page beneath a window when a finger swipes in it', {}, async ({ open, show }) => {
  await open('/');
  const sheet = (visible: boolean) => (
    <BottomSelectionSheet title="Form" visible={visible} onClose={() => {}}>
      {null}
    </BottomSelectionSheet>
  );
  // As React does, which offers a touch to all that hold the touched view.
  const isSwipeTaken = () => {
    // Takes the last layout. If there is none the result is undefined, which fails both
    // expectations below.
    const layouts = viewsOfType('View').filter(({ props }) => props.testID === 'android-edge-back-layout');
    // The finger starts 5 from the left edge and has moved 95 to the right, a plain swipe back.
    const touch = {
      touchActive: true,
      currentTimeStamp: 2,
      currentPageX: 100,
      previousPageX: 5,
      currentPageY: 0,
      previousPageY: 0,
    };
    const touchHistory = {
      touchBank: [touch],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: 2,
    };
    const event = { nativeEvent: { touches: [{}], pageX: 5 }, touchHistory };
    const layout = layouts.at(-1)?.props;
    // The start is offered before the move, as in a real touch, so that the gesture begins afresh
    // each time.
    layout?.onStartShouldSetResponderCapture(event);
    return layout?.onMoveShouldSetResponderCapture(event);
  };
  await show(sheet(false));
  expect(isSwipeTaken()).toBe(true);
  await show(sheet(true));
  expect(isSwipeTaken()).toBe(false);
});
