import { DAY_MS, MINUTE_MS } from '../../sandbox/clock';
import { expect, flow, LIN } from '../flow';

flow(
  'lets time pass for the server and for every visitor alike',
  { as: LIN.phoneNumber, clock: '2027-02-05T23:00:00+08:00' },
  async ({ open, see, page, sandbox, invite, passTime }) => {
    await open('/account-management');
    await see('Account Management');
    await passTime(40 * DAY_MS);
    const guest = await invite();
    await guest.open('/login');
    await passTime(30 * MINUTE_MS);

    const inBrowsers = [page, guest.page].map((one) => one.evaluate(() => new Date().toISOString()));
    for (const time of [sandbox.now(), ...(await Promise.all(inBrowsers))]) {
      expect(time).toMatch(/^2027-03-17T15:3/);
    }
  },
);
