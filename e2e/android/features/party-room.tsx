import { LIN, onAndroid } from '@orlavo/android';

onAndroid('writes in a voice room', { as: LIN.phoneNumber }, async ({ open, press, type, see }) => {
  await open('/party');
  await press('party-room-card-tea-and-stars');
  await see('Welcome!');
  await type('party-room-composer-input', 'Good evening');
  await press('party.party_room.send_message');
  await see('Good evening');
});

onAndroid('watches a video room', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/party');
  await press('party-room-card-one-card');
  await see('video-room-header');
  await press('party.video_room.send_heart');
});
