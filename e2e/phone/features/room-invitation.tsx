/*
 * Opens an invitation from its address, accepts it, shrinks the room to its small window and
 * closes it there, so each step needs the one before.
 */
import { LIN, onPhone } from '@orlavo/phone';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';

onPhone(
  'follows an invitation into a room, and leaves it through its small window',
  { as: LIN.phoneNumber },
  async ({ open, press, see }) => {
    await open(`/?voiceRoomInviteRoomId=${ROOMS.teaAndStars}`);
    await see('You are invited to join');
    await press('party.voice_room_invite.accept');
    await press('party-room-close-button');
    await press('party.live_room_viewer_exit.minimize');
    await press('voice-room-mini-window-close-button');
  },
);
