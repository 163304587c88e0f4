/*
 * Checks how real audience, automatic extra and override combine, including inputs that are
 * ignored.
 */
import { expect, test } from 'vitest';
import { resolveVoiceRoomDisplayAudienceCount } from './display-audience';

const open = { audienceCount: 4, status: 'open' };

// 800 is capped at 500, giving 504; 2.5 adds nothing; override 0 beats 90; -10 stops at 0.
test.each([
  [{ ...open, status: 'closed', automaticCount: 9 }, 0],
  [{ ...open, automaticCount: 800 }, 504],
  [{ ...open, automaticCount: 2.5 }, 4],
  [{ ...open, automaticCount: 90, override: 0 }, 4],
  [{ ...open, override: -10 }, 0],
  [{ ...open, override: '7' }, 4],
])('shows the audience of %j', (room, count) => {
  expect(resolveVoiceRoomDisplayAudienceCount(room)).toBe(count);
});
