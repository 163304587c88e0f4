/*
 * Plays measurements and choices into a tab reveal and checks the full list of scrolls it asks
 * for.
 */
import { expect, it, vi } from 'vitest';
import { createTabReveal } from './tab-reveal';

it('jumps to the first tab once it is measured, glides to later ones, and leaves a visible one alone', () => {
  const scrollTo = vi.fn();
  const row = createTabReveal(scrollTo);
  row.choose('far');
  for (const [key, x] of Object.entries({ near: 100, beside: 420, far: 500 }))
    row.measureTab(key, { x, width: 60 });
  row.measureViewport(300);
  row.choose('beside');
  // After the jump to 296 'beside' was in view and nothing moved. Back at 0 its end, 420 + 36 + 60
  // = 516, lies past 300, so the last choice glides to 216.
  row.noteScroll(0);
  row.choose('near');
  row.choose('beside');
  expect(scrollTo.mock.calls.flat()).toEqual([
    { x: 296, animated: false },
    { x: 216, animated: true },
  ]);
});
