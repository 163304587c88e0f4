import { LIN, onPhone } from '@orlavo/phone';

onPhone('gives a gift from the backpack', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/party');
  await press('party-room-card-cerita-mimpi');
  await press('voice_live.room.gift');
  await press('live_kit.gift.alternate');
  await press('game-backpack-tea');
  await press('game_backpack.panel.send');
  await see('× 2');
});
