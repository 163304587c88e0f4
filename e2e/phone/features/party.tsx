/*
 * Sets up a private video room through the whole form, and invites a person from the management
 * sheet. The second case skips the form: it creates its room with the app's own server call and
 * shows the sheet by itself, so that only the taps on the invitation are tested.
 */
import { expect, LIN, onPhone } from '@orlavo/phone';
import { VoiceRoomManagementInviteSheet } from '@/features/party-room/people/VoiceRoomManagementInviteSheet';
import { createVoiceRoom } from '@/features/party-room/server/rooms';
import { MEI } from '../../../sandbox/people/friends';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';
import { findView } from '../harness/views';

const ALBUM = 'party-create-sheet-album-button';

// Without an SDK no device can be opened.
const alone = { as: LIN.phoneNumber, expectErrors: /rtc-error|local-video-failed/ };

onPhone(
  'sets up a video room, and is asked for the camera and the microphone',
  alone,
  async ({ open, press, type, see, until }) => {
    await open('/party');
    await see(`party-room-card-${ROOMS.teaAndStars}`);
    await press('party.party_feed.open_create_room');
    await press('party-room-type-option-live');
    await press('party-room-type-continue');
    await press(ALBUM);
    // The photo becomes the cover some time after the press, so the button is looked up anew at
    // each try.
    await until('the photo to be the cover', () => findView(ALBUM)?.props.accessibilityState.selected);
    await type('party-create-sheet-name-input', 'Night owls');
    await press('party-create-sheet-category-mood');
    await press('room-access-row');
    await press('room-access-private');
    await type('room-access-password', '123456');
    await press('room-access-save');
    await press('party-create-sheet-start-button');
    await see('video-room-composer-input');
  },
);

onPhone('invites somebody once for a double tap', {}, async ({ open, show, press, settle, sandbox }) => {
  await open('/');
  const room = { title: 'Tea', category: 'chill', coverUrl: null, mediaMode: 'voice' } as const;
  const { roomId } = (await createVoiceRoom(room)).snapshot.room;
  // Mei has to be in the room before the sheet is shown, for the sheet to have her to invite.
  sandbox.enterPartyRoom(roomId, MEI.id);
  const nothing = () => {};
  await show(
    <VoiceRoomManagementInviteSheet
      visible
      roomId={roomId}
      seatIndex={4}
      onClose={nothing}
      onCopyLink={nothing}
    />,
  );
  // The two presses are 300 apart, from 1000 to 1300, and so make one double tap.
  await press(`voice-room-invite-${MEI.id}`, 1000);
  // What has come in its place explains itself at a tap.
  await press('party.voice_room.explain_invite_state', 1300);
  await settle();
  // Only after settling does a missing message mean that no second invitation was sent and
  // refused.
  expect(findView('This person already has an open invitation.')).toBeUndefined();
});
