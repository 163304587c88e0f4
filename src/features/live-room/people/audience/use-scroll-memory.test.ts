/*
 * Drives the scroll memory by hand through three renders, with a fake list that records its
 * scrolls.
 */
import { expect, it, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { useScrollMemory } from './use-scroll-memory';

it('puts a list where it was left, once, however often it is told of it', async () => {
  const offsets = new Map([['fans', 240]]);
  const hook = renderHook(() => useScrollMemory(offsets, 'fans'));
  const list = { scrollTo: vi.fn() };
  // React hands a ref null when it lets go; the same list returning must not scroll again.
  for (const told of [list, null, list]) {
    const { ref, onContentSizeChange } = await hook.render(undefined);
    ref?.(told);
    if (told) onContentSizeChange?.(390, 900);
  }
  expect(list.scrollTo.mock.calls).toEqual([[{ y: 240, animated: false }]]);
});
