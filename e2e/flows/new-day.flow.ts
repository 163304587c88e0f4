import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import { MINUTE_MS } from '../../sandbox/clock';

// The server's day ends at its own midnight, an hour before that of the browser.
const clock = '2027-03-10T23:50:00+08:00';

flow("brings the new day's fortune", { as: LIN.phoneNumber, clock }, async (stage) => {
  const { open, settle, passTime, sandbox } = stage;
  const timesAsked = () => sandbox.requests.filter((request) => request.includes('/bazi/yunshi')).length;
  await open('/');
  await expect.poll(timesAsked).toBe(1);
  await settle();
  await passTime(15 * MINUTE_MS);
  await expect.poll(timesAsked).toBe(2);
});

flow(
  'sells no tarot readings to somebody who has free ones again',
  { as: LIN.phoneNumber, clock },
  async (stage) => {
    const { open, see, seeNo, passTime, sandbox } = stage;
    sandbox.spendTarotReadings(LIN.phoneNumber);
    await open('/ai-talk-launch?launchRoleId=tarot');
    await see('tarot-unlock-readings-button');
    await passTime(15 * MINUTE_MS);
    await seeNo('tarot-unlock-readings-button');
  },
);

flow("counts a master's income of the new day alone", { as: CHEN.phoneNumber, clock }, async (stage) => {
  const { open, see, passTime } = stage;
  await open('/master-center');
  await see('↑ 35 today');
  await passTime(15 * MINUTE_MS);
  await see('↑ 0 today');
});
