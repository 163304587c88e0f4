import { flow, LIN } from '@orlavo/e2e';
import { expect } from 'vitest';
import { MEI, PLOY } from '../../sandbox/people/friends';

const SWITCH = 'follow.following.change_live_push_preference';

flow(
  'follows a follower back, and takes live reminders for her',
  { as: LIN.phoneNumber, expectErrors: /503/ },
  async ({ open, press, see, seeNo, page, sandbox, checkAccessibility }) => {
    await open('/relationships?tab=nonsense');
    await see('Follow Ploy');
    await checkAccessibility();

    sandbox.next('POST /follows/*', { status: 503 });
    await press('Follow Ploy');
    await see('Unable to update follow status');
    await press('OK');
    await press('Follow Ploy');
    await see('Enable live reminders?');
    await page.getByRole('button', { name: 'Enable', exact: true }).click();
    await expect.poll(() => sandbox.requests).toContain(`PUT /follows/${PLOY.id}/live-push`);

    await press('relationships-following');
    const ploysSwitch = page.getByTestId(SWITCH).first();
    await expect.poll(() => ploysSwitch.getAttribute('aria-checked')).toBe('true');
    sandbox.next('PUT /follows/*/live-push', { status: 503 });
    await ploysSwitch.click();
    await see('Could not change live reminders');
    await press('OK');
    await seeNo('Could not change live reminders');
    expect(await ploysSwitch.getAttribute('aria-checked')).toBe('true');
    await ploysSwitch.click();
    await expect.poll(() => ploysSwitch.getAttribute('aria-checked')).toBe('false');
  },
);

flow(
  'keeps an unfollowed person in the list until it is opened again',
  { as: LIN.phoneNumber },
  async ({ open, press, see, seeNo, settle, page, sandbox }) => {
    await open('/following');
    await press('Following Mei Ling');
    await press('Cancel');
    await press('Following Mei Ling');
    await see('Unfollow this person?');
    expect(sandbox.isFollowing(LIN.id, MEI.id)).toBe(true);

    await page.getByRole('button', { name: 'Unfollow', exact: true }).click();
    await settle();
    await see('Follow Mei Ling');
    expect(await page.getByTestId('follow-row').count()).toBe(3);
    expect(await page.getByTestId(SWITCH).count()).toBe(2);

    await press('relationships-followers');
    await see('Sok Dara');
    sandbox.hold('GET /follows/following', { status: 503 });
    await press('relationships-following');
    await see('follow.relationships.retry');
    await see('Putri Ayu');
    sandbox.release();
    await press('follow.relationships.retry');
    await seeNo('Mei Ling');
    await see('Putri Ayu');

    const follower = { bio: null, avatarUrl: null, isFollowing: false };
    const items = Array.from({ length: 5000 }, (_, index) => ({
      ...follower,
      userId: `u${index}`,
      name: `Fan ${index}`,
    }));
    sandbox.next('GET /follows/followers', { status: 200, body: { items } });
    await press('relationships-followers');
    await see('Fan 3');
    await settle();
    expect(await page.getByTestId('follow-row').count()).toBeLessThan(100);
  },
);
