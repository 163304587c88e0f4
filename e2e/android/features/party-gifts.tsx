import { LIN, onAndroid } from '@orlavo/android';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';

onAndroid('gives a gift in a party room', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/party');
  await press(`party-room-card-${ROOMS.teaAndStars}`);
  await press('party-room-gift-button');
  await press('live-gift-option-tea');
  // What a gift shows passes by itself.
  await Promise.all([see('live-gift-paid-banner'), press('live-gift-send-button')]);
});
