/*
 * Goes from the party list into a room, draws ten wishes from its game menu, and expects the
 * gift's effect and message once the reward is closed.
 */
import { LIN, onPhone } from '@orlavo/phone';

onPhone(
  'makes ten star wishes for the host of a room',
  { as: LIN.phoneNumber },
  async ({ open, press, see }) => {
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await press('voice_live.room.more');
    await press('voice_live.settings.game');
    await press('live-summon.draw.10');
    await press('live-summon.confirm.submit');
    await press('live-summon.reward.ok');
    await see('live-gift-effect');
    await see('Sent Blossom x10');
  },
);
