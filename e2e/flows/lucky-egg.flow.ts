/*
 * Plays the egg-smashing game of a live room and follows what is won and what is paid. The prizes
 * are laid out beforehand, so the flows know what to expect. In the first flow the prizes go to
 * Chen's backpack, from which one is given away; in the second the prize goes to the host. A lost
 * answer, a changed price, too few coins and a list of records that fails to load are covered on
 * the way.
 */
import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { MALI } from '../../sandbox/people/masters';

const SMASH = 'POST /live-rooms/*/lucky-egg';
/**
 * Six tea and one each of the other four. The ×6 and the backpack's contents below follow from
 * this list and have to change with it.
 */
const TEN = ['tea', 'lotus', 'tea', 'tea', 'lantern', 'tea', 'tea', 'paper-boat', 'tea', 'moon'];

flow(
  'smashes eggs for the backpack, pays once for each, and gives a gift from there',
  { as: CHEN.phoneNumber, size: 'small' },
  async ({
    sandbox,
    open,
    press,
    doubleTap,
    reload,
    see,
    seeNo,
    watch,
    checkAccessibility,
    screenshot,
    page,
  }) => {
    const coins = () => sandbox.coinsOf(CHEN.phoneNumber);
    const openGame = async () => {
      await press('live.audience.more');
      await press('video_live.audience.settings.lucky-egg');
      await see('lucky-egg-draw-1');
    };
    // 230 coins pay for one egg at 20 and ten at 200. The 10 that remain are too few for the last
    // attempt.
    sandbox.setCoins(CHEN.phoneNumber, 230);
    // Eleven prizes for the eleven eggs that are paid for, with lotus among them twice.
    sandbox.fillEggs('lotus', ...TEN);
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);

    await openGame();
    await checkAccessibility('lucky-egg-stage-viewport');
    await press('lucky-egg-draw-1');
    await see('Spend 20 ORLAVO Coins');
    await doubleTap('lucky-egg.confirm.submit');
    await see('game-reward-gift');
    await press('live-summon.reward.ok');
    await seeNo('game-reward');
    // A second purchase by the double tap would have left 190.
    expect(coins()).toBe(210);

    // The answer is lost, and so is the page.
    await openGame();
    // The answer to the smash is dropped and the lookup of the order is held, so the reload
    // happens while the outcome is unknown. After the release the reward has to appear without
    // another 200 being taken.
    sandbox.next(SMASH, { loseAnswer: true });
    sandbox.hold('GET /live-rooms/*/lucky-egg/orders/*');
    // What was won goes out by itself after a while, and a reload may take longer.
    sandbox.pauseClock();
    await press('lucky-egg-draw-10');
    await press('lucky-egg.confirm.submit');
    await see('We are checking your last ×10');
    await screenshot('checking');
    await reload();
    sandbox.release();
    await see('Lucky Reward');
    await see('×6');
    await screenshot('ten');
    sandbox.resumeClock();
    await press('live-summon.reward.ok');
    await seeNo('game-reward');
    expect(coins()).toBe(10);

    await press('live.audience.gift');
    await press('live_kit.gift.alternate');
    await press('game-backpack-lotus');
    await screenshot('backpack');
    // Looking for the effect starts along with the press, as it may not stay on the screen for
    // long.
    await Promise.all([see('live-gift-effect'), press('game_backpack.panel.send')]);
    // Two lotus were won and one was just given, which leaves one. The blossom is not among the
    // prizes laid out above.
    await expect
      .poll(() => sandbox.backpackOf(CHEN.phoneNumber))
      .toEqual({ tea: 6, lotus: 1, lantern: 1, 'paper-boat': 1, moon: 1, blossom: 11 });
    await page.keyboard.press('Escape');
    await seeNo('game-backpack');

    await openGame();
    await press('lucky-egg-more');
    await press('lucky-egg.more.records');
    await see('game-record');
    await screenshot('records');
    await press('lucky-egg.records.close');
    await press('lucky-egg-draw-1');
    await press('lucky-egg.confirm.submit');
    await see('recharge-package-sheet');
    await screenshot('short');
  },
);

flow(
  'asks again when an egg has become dearer, and sends what was won to the host',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async ({ sandbox, open, press, see, seeNo, watch }) => {
    const openGame = async () => {
      await press('live.audience.more');
      await press('video_live.audience.settings.lucky-egg');
    };
    const openRecords = async () => {
      await press('lucky-egg-more');
      await press('lucky-egg.more.records');
    };
    const start = sandbox.coinsOf(LIN.phoneNumber);
    sandbox.fillEggs('lantern');
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await openGame();
    await openRecords();
    await see('No winning records yet');
    await press('lucky-egg.records.close');
    await press('lucky-egg-draw-1');
    // The price changes between choosing the egg and confirming, so the open dialog still rests on
    // the old one. That attempt must be turned down, and the next dialog must name the new price.
    sandbox.changeEggPrice(30);
    await press('lucky-egg.confirm.submit');
    await see('Game settings have changed');
    await press('lucky-egg-draw-1');
    await see('Spend 30 ORLAVO Coins');
    await press('lucky-egg.confirm.submit');
    await see('Auto-send');
    await Promise.all([see('live-gift-effect'), press('live-summon.reward.ok')]);
    // 30 and not 50: the attempt at the old price of 20 cost nothing.
    expect(start - sandbox.coinsOf(LIN.phoneNumber)).toBe(30);

    // That there are none is no longer true, whatever the server says now.
    sandbox.hold('GET /live-rooms/*/lucky-egg/orders', { status: 503 });
    await openGame();
    await openRecords();
    await see('lucky-egg.records.retry');
    await seeNo('No winning records yet');
    // From here the retry can be answered, and the egg just won must show up in the list.
    sandbox.release();
    await press('lucky-egg.records.retry');
    await see('game-record');
  },
);
