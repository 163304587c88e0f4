import { flow, LIN } from '@orlavo/e2e';
import { expect } from 'vitest';
import { DARA } from '../../sandbox/people/friends';

const CHILDREN = 'GET /invitations/me/history/*/children';
const GONE = { code: 'INVITATION_HISTORY_NODE_NOT_FOUND', status: 'history_node_not_found' };

flow(
  'hands on the code and the download link, once the server has given the code',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async ({ open, press, see, find, page, sandbox, checkAccessibility }) => {
    const clipboard = () => page.evaluate<string>('navigator.clipboard.readText()');
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    sandbox.hold('PUT /invitations/me', { status: 503 });
    await open('/invite-friends');
    await see('profile.invite_friends.retry');
    expect(await find('Friends invited').count()).toBe(0);
    sandbox.release();
    await press('profile.invite_friends.retry');
    await see('Friends invited: 24');
    await see('02/14/2026');
    await checkAccessibility();

    await press('profile.invite_friends.copy_code');
    await see('Invite code copied');
    expect(await clipboard()).toBe(LIN.inviteCode);

    await press('profile.invite_friends.open_share');
    await press('TikTok');
    await see('That app couldn’t be opened');
    await see('Share with');
    await page.goto(await clipboard());
    await see('Get ORLAVO');
  },
);

flow('offers no other apps in mainland China', { as: LIN.phoneNumber, locale: 'en-CN' }, async (stage) => {
  await stage.open('/invite-friends');
  await stage.press('profile.invite_friends.open_share');
  await stage.see('Sharing isn’t available in your region');
  expect(await stage.find('Share with').count()).toBe(0);
});

flow(
  'opens the tree branch by branch and page by page, past what fails',
  { as: LIN.phoneNumber, expectErrors: /404/ },
  async ({ open, press, see, seeNo, find, page, sandbox, checkAccessibility }) => {
    const branchOf = (name: string) => page.getByLabel(`Show whom ${name} invited`);
    const count = (request: string) => sandbox.requests.filter((one) => one === request).length;
    await open('/invite-friends');
    await see(LIN.inviteCode);
    await press('profile.invite_friends.view_all');
    await see('14 Feb 2026, 14:07');
    await checkAccessibility();

    // Without a message the body isn't that error, and the branch only offers another try.
    sandbox.next(CHILDREN, { status: 404, body: GONE });
    await branchOf('Mei Ling').click();
    await press('Couldn’t load. Try again');
    await branchOf('Ploy').click();
    await see('Sok Dara');

    const summaries = count('PUT /invitations/me');
    sandbox.hold(CHILDREN.replace('*', DARA.id.slice(0, 24)), {
      status: 404,
      body: { ...GONE, message: 'Gone' },
    });
    await branchOf('Sok Dara').click();
    await expect.poll(() => count('PUT /invitations/me')).toBe(summaries + 1);
    await branchOf('Sok Dara').waitFor();
    await seeNo('profile.invitation_history.retry_branch');

    await find('Zhi Hao').scrollIntoViewIfNeeded();
    await see('Amir');
  },
);

flow(
  'keeps the rows when the second page fails',
  { as: LIN.phoneNumber, expectErrors: /503/, size: 'small' },
  async ({ open, press, see, find, sandbox }) => {
    await open('/invitation-history');
    await see('Mei Ling');
    sandbox.hold('GET /invitations/me/history', { status: 503 });
    await find('Zhi Hao').scrollIntoViewIfNeeded();
    await see('profile.invitation_history.retry_next_page');
    await see('Zhi Hao');
    sandbox.release();
    await press('profile.invitation_history.retry_next_page');
    await see('Amir');
  },
);
