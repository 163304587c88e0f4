/*
 * Checks which addresses count as the app's own icons: the scheme in any case, but only at the
 * start of the address.
 */
import { expect, test } from 'vitest';
import { resolveLiveGiftIconPresentation } from './gift-icons';

// "of-next-year" has no built-in icon, so it gets the grey fallback.
test.each([
  ['heartbeat', 'app://live-gifts/heartbeat', { type: 'local', color: '#EF3F61' }],
  ['of-next-year', 'APP://live-gifts', { type: 'local', color: '#746F7A' }],
  ['heartbeat', 'https://cdn.example/app://live-gifts/heartbeat', { type: 'image' }],
])('%s with the icon %s', (giftId, iconUrl, icon) => {
  expect(resolveLiveGiftIconPresentation(giftId, iconUrl)).toMatchObject(icon);
});
