import { expect, flow, LIN } from '@orlavo/e2e';
import { MALI } from '../../sandbox/people/masters';

flow(
  'watches a live room from the party tab, takes part in it, and leaves nothing running',
  { as: LIN.phoneNumber },
  async ({ open, press, type, see, seeNo, hear, hearNo, watch, watchNo, page, sandbox }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await hear(MALI);

    await type('live-chat-input', 'Good evening');
    await page.keyboard.press('Enter');
    await see('Good evening');
    await press('live_kit.like.send');
    await press('live_streaming.header.follow');
    await press('Not now');
    await see('followed the host');
    await seeNo('live_streaming.header.follow');

    await press('live-room-close-button');
    await page.getByRole('button', { name: 'Minimize live room' }).click();
    await see('party-room-card-moonlight-tarot');
    await hear(MALI);
    await press('tencent-live-mini-window-gesture-hit-area');
    await watch(MALI);

    await press('live-room-close-button');
    await page.getByRole('button', { name: 'Exit live room' }).last().click();
    await see('party-room-card-moonlight-tarot');
    await Promise.all([hearNo(MALI), watchNo(MALI)]);
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
  },
);
