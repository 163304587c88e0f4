import { jest } from '@jest/globals';
import { expect, onPhone, opens } from '@orlavo/phone';
import { useLayoutEffect } from 'react';
import { Canvas } from '@/platform/drawing/canvas';
import { viewsOfType } from '../harness/views';

// A scene that can't come to life stays a picture and says nothing.
for (const scene of ['orlavo-light', 'raz-magic', 'tarot-magic', 'zizuduva-magic', 'zozezur-magic'])
  opens(`/${scene}-scene`, ({ until }) => until('its canvas', () => viewsOfType('Canvas')[0]));

let frame = 0;
const drawnIn: number[] = [];
function Part() {
  useLayoutEffect(() => void drawnIn.push(frame), []);
  return null;
}

onPhone('leaves a frame between the parts of a drawing for whoever touches the screen', {}, async (phone) => {
  await phone.show(null);
  // From now on the phone comes to its next frame when it is told to.
  const due: FrameRequestCallback[] = [];
  const frames = jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((work) => due.push(work));
  try {
    await phone.show(
      <Canvas style={{ width: 100, height: 100 }}>
        <Part />
        <Part />
        <Part />
      </Canvas>,
    );
    await phone.until('all of it', () => {
      frame += 1;
      for (const work of due.splice(0)) work(frame);
      return drawnIn.length === 3;
    });
  } finally {
    frames.mockRestore();
  }
  const [first = 0, second = 0, third = 0] = drawnIn;
  expect(Math.min(second - first, third - second)).toBeGreaterThan(1);
});

onPhone('draws anew after a return to the app, where nothing moves', {}, async ({ show, leaveAndReturn }) => {
  await show(<Canvas style={{ width: 100, height: 100 }}>{null}</Canvas>);
  const { redraw } = jest.requireMock<{ redraw: jest.Mock }>('@shopify/react-native-skia');
  redraw.mockClear();
  leaveAndReturn();
  expect(redraw).toHaveBeenCalledTimes(1);
});
