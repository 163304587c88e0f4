import { expect, flow, LIN } from '@orlavo/e2e';
import { WULAN } from '../../sandbox/people/masters';

flow(
  'listens to a voice room from the party tab, and leaves nothing running',
  { as: LIN.phoneNumber },
  async ({ open, press, see, hear, hearNo, page, sandbox }) => {
    await open('/party');
    await press('party-room-card-cerita-mimpi');
    await hear(WULAN);
    await see('Welcome Lin Yue');

    await press('voice-seat-1');
    await see('Follow');
    await page.keyboard.press('Escape');
    await press('live-room-close-button');
    await page.getByRole('button', { name: 'Exit live room' }).click();
    await see('party-room-card-cerita-mimpi');
    await hearNo(WULAN);
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
  },
);
