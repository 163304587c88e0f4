import { DAY_MS } from '../../sandbox/clock';
import { flow, LIN } from '../flow';

const CONFIRM = 'post-login-notification-open-confirm';

flow(
  'offers the unread notifications on the home, once a week',
  { as: LIN.phoneNumber, clock: true, expectErrors: /status of 401/ },
  async (stage) => {
    const { open, reload, press, see, seeNo, settle, page, sandbox, passTime } = stage;
    sandbox.sendNotification(LIN.id, 'A full moon tonight', 'A good evening to finish something.');
    await open('/');
    await see('You have unread messages');
    await press('Later');
    await seeNo(CONFIRM);

    await reload();
    await settle();
    await seeNo(CONFIRM);

    await passTime(8 * DAY_MS);
    await reload();
    await press(CONFIRM);
    await page.waitForURL(/notifications/);
  },
);
