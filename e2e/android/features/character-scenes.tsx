import { expect, opens, shows } from '@orlavo/android';
import { screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Canvas } from '@/platform/drawing/canvas';

// A scene that can't come to life stays a picture and says nothing.
for (const scene of ['orlavo-light', 'raz-magic', 'tarot-magic', 'zizuduva-magic', 'zozezur-magic'])
  opens(`/${scene}-scene`, ({ until }) => until('its canvas', () => screen.UNSAFE_queryAllByType(Canvas)[0]));

const FRAME_MS = 16;
const drawnAt: number[] = [];
function Part() {
  useLayoutEffect(() => void drawnAt.push(Date.now()), []);
  return null;
}

shows(
  'a drawing, with a frame between its parts for whoever touches the screen',
  <Canvas style={{ width: 100, height: 100 }}>
    <Part />
    <Part />
    <Part />
  </Canvas>,
  async ({ until }) => {
    await until('all of it', () => drawnAt.length === 3);
    const [first = 0, second = 0, third = 0] = drawnAt;
    expect(Math.min(second - first, third - second)).toBeGreaterThanOrEqual(FRAME_MS);
  },
);
