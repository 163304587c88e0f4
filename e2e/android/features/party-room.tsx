import { LIN, onAndroid } from '@orlavo/android';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';

onAndroid('writes in a voice room', { as: LIN.phoneNumber }, async ({ open, press, type, see }) => {
  await open('/party');
  await press(`party-room-card-${ROOMS.teaAndStars}`);
  await see('Welcome!');
  await type('party-room-composer-input', 'Good evening');
  await press('party.party_room.send_message');
  await see('Good evening');
});

onAndroid('watches a video room', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/party');
  await press(`party-room-card-${ROOMS.oneCard}`);
  await see('video-room-header');
  await press('party.video_room.send_heart');
});
