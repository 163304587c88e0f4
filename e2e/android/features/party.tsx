import { LIN, onAndroid } from '@orlavo/android';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';

onAndroid('sets up a room', { as: LIN.phoneNumber }, async ({ open, press, type, see }) => {
  await open('/party');
  await see(`party-room-card-${ROOMS.teaAndStars}`);
  await press('party.party_feed.open_create_room');
  await press('party-room-type-continue');
  await press('party-create-sheet-album-button');
  await type('party-create-sheet-name-input', 'Night owls');
  await press('party-create-sheet-category-mood');
  await press('room-access-row');
  await press('room-access-private');
  await type('room-access-password', '123456');
  await press('room-access-save');
  await see('party-create-sheet-start-button');
});
