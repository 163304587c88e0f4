/*
 * Sends a gift twice from a seeded party room: the first is refused and must show a failure, the
 * second must go through from the same panel.
 */
import { LIN, onPhone } from '@orlavo/phone';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';

onPhone('gives a gift in a party room', { as: LIN.phoneNumber }, async ({ open, press, see, sandbox }) => {
  await open('/party');
  await press(`party-room-card-${ROOMS.teaAndStars}`);
  await press('party-room-gift-button');
  await press('live-gift-option-tea');
  // Set just before the press that is to fail.
  sandbox.next('POST /voice-rooms/*/gifts', { status: 409, body: { code: 'GIFT_INACTIVE' } });
  await press('live-gift-send-button');
  await see('live-gift-failure-message');
  // What a gift shows passes by itself.
  await Promise.all([see('live-gift-paid-banner'), press('live-gift-send-button')]);
});
