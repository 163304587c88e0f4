/*
 * Checks which addresses are playable, and how the effect queue orders, replays and drops gifts.
 * The queue tests act as a room does: they set a mode, enqueue gifts and complete the one that
 * plays.
 */
import { expect, test } from 'vitest';
import { type GiftEffectKind, giftEffectKind } from './gift-effect';
import { createGiftEffectQueue } from './gift-effect-queue';

// Spaces around the address and the case of its letters don't matter. The ending must stand in the
// path: one in the query doesn't count, nor does a host that is named like a file.
test.each<[string, GiftEffectKind]>([
  [' HTTPS://cdn.example/a/Moon.SVGA?v=2 ', 'svga'],
  ['https://cdn.example/moon.webp#x', 'image'],
  ['https://cdn.example/moon.mp4', 'advanced'],
  ['http://cdn.example/moon.mp4', 'none'],
  ['file:///moon.svga', 'none'],
  ['javascript:alert(1)//https://a.b/c.svga', 'none'],
  ['https://moon.svga', 'none'],
  ['https://cdn.example/page?next=moon.svga', 'none'],
])('%s is played as %s', (address, kind) => expect(giftEffectKind(address)).toBe(kind));

const gift = (eventKey: string, file = 'moon.svga') => ({
  eventKey,
  giftId: 'moon',
  resourceURL: `https://cdn.example/${file}`,
});

function openQueue() {
  const queue = createGiftEffectQueue();
  const current = () => queue.store.getState().current;
  const playing = () => current()?.eventKey;
  // Hands over the very object from the store, since `complete` compares identity and an equal
  // copy would end nothing.
  function end() {
    const effect = current();
    if (effect) queue.complete(effect);
  }
  return { ...queue, current, playing, end };
}

test('plays each gift once, in order, and from its beginning after the room was out of view', () => {
  const { setMode, enqueue, complete, current, playing, end } = openQueue();
  enqueue(gift('a'));
  expect(playing()).toBeUndefined();
  setMode('play');
  enqueue(gift('a'));
  enqueue(gift('b'));
  const interrupted = current();
  setMode('hold');
  enqueue(gift('c'));
  expect(playing()).toBeUndefined();

  setMode('play');
  expect(playing()).toBe('a');
  // After the hold, `a` plays as a new object, so the late end of its earlier play must not move
  // on to `b`.
  if (interrupted) complete(interrupted);
  expect(playing()).toBe('a');
  end();
  expect(playing()).toBe('b');
  end();
  expect(playing()).toBe('c');
  end();
  enqueue(gift('a'));
  expect(playing()).toBeUndefined();
});

test('plays the films of dear gifts before the pictures that wait', () => {
  const { setMode, enqueue, playing, end } = openQueue();
  setMode('play');
  // `a` starts at once while `b` and `c` wait. The films `d` and `e` then pass those two, but
  // don't interrupt `a`.
  for (const key of ['a', 'b', 'c']) enqueue(gift(key, 'tea.webp'));
  for (const key of ['d', 'e']) enqueue(gift(key));
  const played = Array.from({ length: 5 }, () => {
    const key = playing();
    end();
    return key;
  });
  expect(played.join('')).toBe('adebc');
});

test('what comes or waits while effects are off never plays', () => {
  const { setMode, enqueue, playing } = openQueue();
  setMode('play');
  enqueue(gift('a'));
  enqueue(gift('b'));
  setMode('skip');
  enqueue(gift('c'));
  setMode('play');
  // `c` came during `skip`, yet its key was remembered like those of `a` and `b`, so telling them
  // again plays none of them.
  for (const key of ['a', 'b', 'c']) enqueue(gift(key));
  expect(playing()).toBeUndefined();
  enqueue(gift('d'));
  expect(playing()).toBe('d');
});
