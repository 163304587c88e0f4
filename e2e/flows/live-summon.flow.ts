/*
 * Plays the gift-drawing game of a live room and checks what is shown and what is paid. The first
 * flow counts from one starting balance through a double tap, a lost answer with a reload, a draw
 * of fifty and one that the viewer cannot afford. The second has two people in a voice room and
 * checks that a draw by one shows for both.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { MALI, WULAN } from '../../sandbox/people/masters';

const DRAW = 'POST /live-rooms/*/summon';

flow(
  'draws gifts for a host, each draw paid once, whatever the network and the viewer do',
  { as: LIN.phoneNumber, size: 'small' },
  async ({ sandbox, open, press, doubleTap, reload, see, seeNo, watch, checkAccessibility, screenshot }) => {
    // The sums run on from the start: 20 for one draw, 220 after ten more, 1220 after another
    // fifty. start is declared further down, which works because paid is first called after it is
    // set.
    const paid = (coins: number) => expect.poll(() => start - sandbox.coinsOf(LIN.phoneNumber)).toBe(coins);
    const openGame = async () => {
      await press('live.audience.more');
      await press('video_live.audience.settings.starwish');
      await see('live-summon-sheet');
    };
    const start = sandbox.coinsOf(LIN.phoneNumber);
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);

    await openGame();
    await checkAccessibility('live-summon-sheet');
    await press('live-summon.draw.1');
    await see('will cost 20 ORLAVO Coins');
    // Two taps must buy a single draw; paid(20) below would see 40 if both counted.
    await doubleTap('live-summon.confirm.submit');
    await see('game-reward-gift');
    await screenshot('one');
    await press('live-summon.reward.ok');
    await see('live-gift-effect');
    await paid(20);

    // The answer is lost, and so is the page.
    await openGame();
    await see('You successfully summoned');
    // The answer to the draw is dropped and the lookup of the order is held, so the reload happens
    // while the page cannot know the outcome. Once released, the reward must come from the order
    // already placed, without a second payment.
    sandbox.next(DRAW, { loseAnswer: true });
    sandbox.hold('GET /live-rooms/*/summon/orders/*');
    // What was drawn goes out by itself after a while, and a reload may take longer.
    sandbox.pauseClock();
    await press('live-summon.draw.10');
    await press('live-summon.confirm.submit');
    await see('still processing');
    await screenshot('unknown');
    await reload();
    sandbox.release();
    await see('game-reward-gift');
    sandbox.resumeClock();
    await press('live-summon.reward.ok');
    await paid(220);

    await openGame();
    await press('live-summon.draw.50');
    await press('live-summon.confirm.submit');
    await see('game-reward-gift');
    await screenshot('fifty');
    // Nothing is pressed here: this reward has to go away by itself.
    await seeNo('game-reward-gift');
    await paid(1220);

    // Five coins are fewer than the 20 of a single draw. From here on paid no longer fits, since
    // the balance has been set by hand.
    sandbox.setCoins(LIN.phoneNumber, 5);
    await openGame();
    await press('live-summon.more.toggle');
    await press('live-summon.more.records');
    await see('game-record');
    await screenshot('records');
    await press('live-summon.records.close');
    await press('live-summon.more.toggle');
    await press('live-summon.more.introduction');
    await see('UTC+08:00');
    await screenshot('introduction');
    await press('live-summon.introduction.close');
    await press('live-summon.draw.1');
    await press('live-summon.confirm.submit');
    await see('Insufficient ORLAVO Coins');
    await screenshot('short');
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(5);
  },
);

flow(
  'shows everybody in the room what was drawn there',
  { as: LIN.phoneNumber },
  async ({ sandbox, invite, open, press, see, hear }) => {
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await hear(WULAN);
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open('/tencent-voice/audience?roomId=cerita-mimpi&sessionId=cerita-mimpi-1');
    // Chen has to be in the room before the draw, or the effect could pass unseen.
    await chen.see('voice_live.room.more');

    await press('voice_live.room.more');
    await press('voice_live.settings.game');
    await press('live-summon.draw.10');
    await press('live-summon.confirm.submit');
    await press('live-summon.reward.ok');
    // Waited for together, as the effect may leave one page while the other is still being looked
    // at.
    await Promise.all([see('live-gift-effect'), chen.see('live-gift-effect'), chen.see('Sent Blossom x10')]);
    expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(2680 - 200);
  },
);
