import { LIN, onAndroid } from '@orlavo/android';

onAndroid('gives a gift in a party room', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/party');
  await press('party-room-card-tea-and-stars');
  await press('party-room-gift-button');
  await press('live-gift-option-tea');
  await press('live-gift-send-button');
  await see('live-gift-paid-banner');
});
