import { expect, flow, LIN } from '@orlavo/e2e';
import { WULAN } from '../../sandbox/people/masters';

flow(
  'gives a host what lies in the backpack, and pays nothing for it',
  { as: LIN.phoneNumber },
  async ({ sandbox, open, press, see, seeNo, hear, checkAccessibility, screenshot }) => {
    const coins = sandbox.coinsOf(LIN.phoneNumber);
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await hear(WULAN);
    await press('voice_live.room.gift');
    await press('live_kit.gift.alternate');
    await press('game-backpack-tea');
    await press('game_backpack.panel.open_quantity');
    await press('game-backpack-quantity-2');
    await screenshot('chosen');
    await checkAccessibility('game-backpack');

    sandbox.next('POST /live-rooms/*/game-backpack', { loseAnswer: true });
    await Promise.all([see('Confirming your previous gift'), press('game_backpack.panel.send')]);
    await seeNo('Confirming your previous gift');
    await screenshot('sent');
    expect(sandbox.backpackOf(LIN.phoneNumber)).toEqual({ tea: 1, lantern: 1 });

    await press('game-backpack-lantern');
    await Promise.all([see('live-gift-effect'), press('game_backpack.panel.send')]);
    await seeNo('game-backpack-lantern');
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(coins);
  },
);
