/*
 * Checks the search for a birth place and the list of people, above all that no request or form
 * comes twice. The first flow records searches from the browser itself, while the second counts
 * them in the sandbox. The others follow a first profile and a chosen place through Back and a
 * reload.
 */
import { expect, flow, LIN, NEW_PHONE_NUMBER } from '../flow';

flow(
  'finds a place in the language of the app',
  { as: LIN.phoneNumber, locale: 'zh-CN', clock: true },
  async (visitor) => {
    const { open, type, press, see, page, sandbox } = visitor;
    const searches: string[] = [];
    page.on('request', (request) => {
      if (request.url().includes('/locations/search')) searches.push(new URL(request.url()).search);
    });
    await open('/location-search?requestId=birth-place-1&initialQuery=Bangkok');
    await see('出生地');
    sandbox.next('GET /locations/search', { status: 503 });
    // Without a pause between the keys, however slow this machine is.
    await page.clock.pauseAt(Date.parse(sandbox.now()) + 1000);
    for (const text of ['重', '重庆', '重庆市', '重庆'])
      await type('user-profile.location_search.query', text);
    await page.clock.resume();
    await press('user-profile.location_search.retry');
    await see('29.5603, 106.5577');
    const query = `?q=${encodeURIComponent('重庆')}&lang=zh`;
    // One entry is the search that failed and the other its retry. The texts typed in between must
    // not appear.
    expect(searches).toEqual([query, query]);
  },
);

flow('marks, chooses and pairs people', { as: LIN.phoneNumber }, async (visitor) => {
  const { open, press, see, page, find, sandbox } = visitor;
  const star = page.getByTestId('favorite-profile-7e92d5c41fa84d0bb36a18c5f9e07d2b');
  // The change stays unanswered, so the second click falls while the first is still being saved.
  sandbox.hold('PATCH /user-profiles/*');
  await open('/user-profiles');
  await star.click();
  // The star is disabled while it saves, and a normal click would wait for it to be enabled. The
  // forced one goes out at once and must change nothing.
  await star.click({ force: true });
  sandbox.release();
  await expect.poll(() => star.isEnabled()).toBe(true);
  expect(await star.getAttribute('aria-pressed')).toBe('true');
  expect(sandbox.requests.filter((request) => request.startsWith('PATCH'))).toHaveLength(1);
  await press('Daniel');
  await page.waitForURL('/');

  await open('/user-profile-picker?mode=bazi-match');
  await press('Lin Yue');
  await press('Daniel');
  await press('妈妈');
  await see('Selected 2 / 2');
  // Three were pressed and two fit, so the first one picked gives way.
  await see('Daniel & 妈妈');
  await find('Confirm selected profiles').click();
  await page.waitForURL(/\/bazi\?tab=match&selectedProfiles=/);
});

flow('starts an empty list with the own profile, once', { as: NEW_PHONE_NUMBER }, async (visitor) => {
  const { open, press, see, settle, page, sandbox } = visitor;
  sandbox.setOnboarding(NEW_PHONE_NUMBER, { stage: 'skipped' });
  await open('/user-profiles');
  await see('My Profile');
  await page.goBack();
  await see('Create your first profile');
  // If the list were to open the form a second time by itself, it would do so during this pause,
  // and the button would be gone.
  await settle();
  await press('Create your first profile');
  await see('My Profile');
});

flow(
  'brings a place to the editor after a reload in the search',
  { as: LIN.phoneNumber },
  async (visitor) => {
    const { open, press, type, see, seeNo, reload } = visitor;
    await open('/user-profile-edit');
    await press('user-profile.edit_user_profile.open_birth_place');
    await see('user-profile.location_search.query');
    // The reload wipes what the editor and the search held in memory, yet the chosen place must
    // still reach the editor.
    await reload();
    await type('user-profile.location_search.query', 'Chongqing');
    await press('29.5603, 106.5577');
    await seeNo('user-profile.location_search.query');
    await see('Special attention');
    await see('Chongqing');
  },
);
