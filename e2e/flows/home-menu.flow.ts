import { expect, flow, LIN } from '@orlavo/e2e';

flow(
  'keeps the share sheet open until an invitation is handed on',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async ({ open, press, see, page, sandbox }) => {
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await open('/');
    await press('new_home.header.menu');
    await press('Invite friends');
    sandbox.next('POST /profile-invitations', { status: 503 });
    await press('TikTok');
    await see('The invitation couldn’t be made');
    await press('Instagram');
    await see('Paste it in Instagram');
    expect(await page.evaluate('navigator.clipboard.readText()')).toMatch(/^https:.*\/[\w-]{43}$/);
    await expect.poll(() => page.getByText('Share with').count()).toBe(0);
  },
);
