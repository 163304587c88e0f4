import { CHEN, flow, LIN } from '@orlavo/e2e';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

const ROOM = ROOMS.teaAndStars;

flow(
  'a room’s chat opens again when its host allows it, and leaves out whom the host has hidden',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { sandbox, see, seeNo } = lin;
    const chen = await lin.invite({ as: CHEN.phoneNumber });
    const write = async ({ type, press }: Pick<typeof chen, 'type' | 'press'>, text: string) => {
      await type('party-room-composer-input', text);
      await press('party.party_room.send_message');
    };
    sandbox.changePartyRoom(ROOM, { chatHidden: true });
    for (const visitor of [lin, chen]) {
      await visitor.open('/party');
      await visitor.press(`party-room-card-${ROOM}`);
      await visitor.see('The host has hidden the chat');
    }
    sandbox.changePartyRoom(ROOM, { chatHidden: false });
    await write(lin, 'Good evening, everyone');
    await chen.see('Good evening, everyone');

    sandbox.managePartyRoom(ROOM, 'chat_mute', LIN.phoneNumber);
    await see('The host turned off your chat.');
    sandbox.managePartyRoom(ROOM, 'chat_unmute', LIN.phoneNumber);
    await see('You can chat again.');
    await write(lin, 'I am back');
    await chen.see('I am back');

    sandbox.hold('GET /voice-rooms/*/management/restrictions/message-hidden');
    sandbox.managePartyRoom(ROOM, 'message_hide', CHEN.phoneNumber);
    await write(chen, 'Buy my crystals');
    await see('Buy my crystals');
    sandbox.release();
    await seeNo('Buy my crystals');
  },
);
