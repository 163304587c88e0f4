/*
 * Checks the page layout at two window sizes without insets, comparing just the listed fields. At
 * 320 wide each card gets (288 - 16) / 2 = 136.
 */
import { expect, it } from 'vitest';
import { layOutInterestPage } from './interest-page-layout';

it.each([
  ['a narrow phone', { width: 320, height: 640 }, { gridLeft: 16, gridWidth: 288, cardWidth: 136 }],
  ['a tablet', { width: 600, height: 1000 }, { gridLeft: 128.5, cardWidth: 163.5, pageHeight: 1000 }],
])('fits the interests on %s', (_name, window, layout) => {
  expect(layOutInterestPage(window, { top: 0, bottom: 0 })).toMatchObject(layout);
});
