import { flow, LIN } from '../flow';

const CONFIRM = 'post-login-notification-open-confirm';

flow(
  'offers the unread notifications on the home, and not a second time',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, seeNo, settle, page, sandbox } = stage;
    sandbox.sendNotification(LIN.id, 'A full moon tonight', 'A good evening to finish something.');
    await open('/');
    await see('You have unread messages');
    await press(CONFIRM);
    await page.waitForURL(/notifications/);

    const listed = page.waitForResponse(/\/api\/notifications\?/);
    await open('/');
    await listed;
    await settle();
    await seeNo(CONFIRM);
  },
);
