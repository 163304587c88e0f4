/*
 * Browser scenarios around a person's own profile: language, name, picture, birth, earnings, and
 * the hidden pages for server addresses and updates. Many of them hold or fail an answer of the
 * sandbox server, look at what the page shows meanwhile, and then release it. That makes the order
 * of hold, press, check and release essential, because a hold placed too late would miss its
 * request. The two flows about server addresses share one way in.
 */
import { MEI } from '../../sandbox/people/friends';
import { expect, flow, LIN } from '../flow';
import type { Visitor } from '../visitor';

const NAME = 'profile.edit_my_info.name';
const SAVE = 'profile.edit_my_info.save_profile';
const EARNINGS = 'profile.me.user_earnings.open_details';
const PICKER_NEXT = 'common.birth_date_time_picker_modal.confirm_current_picker';
const PICTURE = new URL('../../src/assets/avatar.webp', import.meta.url).pathname;

flow('speaks the language that was chosen, also after a reload', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, find, page, sandbox } = stage;
  await open('/profile');
  await press('profile.utility.language');
  // Requests from opening the page should be over before the hold, so that it catches those which
  // the change of language sets off.
  await stage.settle();
  // A slip can be taken back before a slow server has said anything.
  sandbox.hold('GET /users/me');
  await press('Tiếng Việt');
  await see('Ngôn ngữ');
  // The server learns the language of this device.
  const told = page.waitForRequest(
    (request) => request.url().endsWith('/auth/refresh') && request.postDataJSON().device.locale === 'th',
  );
  await press('ไทย');
  const title = find('ภาษา');
  // The title must ask for the Thai typeface, not merely show Thai words.
  expect(await title.evaluate((text) => getComputedStyle(text).fontFamily)).toContain('Thai_600SemiBold');
  // Awaited before the release, so the refresh naming the new language has to go out while GET
  // /users/me is still unanswered.
  await told;
  sandbox.release();
  await page.goBack();
  await see('พื้นที่ของฉัน');
  // Going back proves the language within the running app; the reload proves that it was stored.
  await page.reload();
  await see('พื้นที่ของฉัน');
});

flow('keeps a new name and picture until the server takes them', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, find, page, sandbox } = stage;
  await open('/profile');
  await press('profile.identity.avatar');
  await type(NAME, 'Lin of the Tides');
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press('profile.edit_my_info.change_avatar'),
  ]);
  await chooser.setFiles(PICTURE);
  // Nothing has been saved yet, so picking the picture must already have started its upload.
  await expect.poll(() => sandbox.requests).toContain('POST /uploads/credentials');

  sandbox.next('PATCH /auth/profile', { status: 503 });
  await press(SAVE);
  await see("Your changes weren't saved. Please try again.");
  // A failed save must leave the typed name in the field, or the next press would send the old
  // one.
  expect(await find(NAME).inputValue()).toBe('Lin of the Tides');
  sandbox.hold('PATCH /auth/profile');
  await press(SAVE);
  await see('Saving');
  // Typed while the earlier save is still held. That save carries 'Lin of the Tides', and its late
  // answer must neither overwrite the newer name nor close the page. The next press sends 'Lin of
  // the Moon' and only then leads back to the profile.
  await type(NAME, 'Lin of the Moon');
  sandbox.release();
  await expect.poll(() => find(SAVE).isEnabled()).toBe(true);
  expect(await find(NAME).inputValue()).toBe('Lin of the Moon');
  await press(SAVE);
  await page.waitForURL('/profile');
  await see('Lin of the Moon');
  // An address on the server, and not the local preview, shows that the uploaded picture was taken
  // over.
  await expect
    .poll(() => find('profile.identity.avatar').locator('img').getAttribute('src'))
    .toContain('/media/uploads/');
});

flow(
  'keeps the digits and the zone of a birth, and follows its sign',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, seeNo, page, sandbox } = stage;
    // In UTC this birth falls on 2 May at 07:30. A conversion on the way would therefore change
    // the day or the hour, which the checks below would notice.
    sandbox.changePerson(LIN.phoneNumber, { birthDate: '1990-05-01', birthTime: '1990-05-01T23:30-08:00' });
    await open('/edit-my-info');
    await press('23:30');
    // Home takes a spin button to its lowest value, here the year 1900, without scrolling through
    // ninety years.
    await page.getByRole('spinbutton').first().press('Home');
    await expect.poll(() => page.getByRole('spinbutton').first().getAttribute('aria-valuetext')).toBe('1900');
    await press(PICKER_NEXT);
    await see('Taurus');
    await see('Done');
    // The date was already confirmed in the first step, so cancelling the next one drops only that
    // step. The save below still carries 1900.
    await press('common.birth_date_time_picker_modal.cancel');
    await seeNo(PICKER_NEXT);

    const [request] = await Promise.all([
      page.waitForRequest((sent) => sent.method() === 'PATCH'),
      press(SAVE),
    ]);
    // Only the year may differ from the seeded birth: month, day, time and the offset of -08:00
    // stay as they were.
    expect(request.postDataJSON()).toMatchObject({
      birthDate: '1900-05-01',
      birthTime: '1900-05-01T23:30-08:00',
      zodiacSign: 'taurus',
    });
    await page.waitForURL('/profile');
  },
);

flow('lets a save end after she has gone on to another page', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, settle, page, sandbox } = stage;
  await open('/profile');
  await press('profile.identity.avatar');
  await type(NAME, 'Lin of the Tides');
  sandbox.hold('PATCH /auth/profile');
  await press(SAVE);
  // The save must be under way before she leaves, otherwise there would be no late answer to test.
  await see('Saving');
  await page.goBack();
  await press('profile.me.open_wallet');
  await page.waitForURL('/my-wallet');
  sandbox.release();
  await settle();
  // A finished save normally leads to the profile, as in the flow above. Here that would pull her
  // out of the wallet, so the path is read only after the page has settled.
  expect(new URL(page.url()).pathname).toBe('/my-wallet');
  await page.goBack();
  await see('Lin of the Tides');
});

flow(
  'shows an applicant the review, and earnings only where there are some',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, seeNo, find, settle, page, sandbox, invite } = stage;
    sandbox.changePerson(LIN.phoneNumber, { masterStatus: 'pending' });
    // The answer is given at once and for every such request, as nothing releases it. The amount
    // '0.5' must show with two decimals, and a lifetime sum above zero is enough although today's
    // is zero.
    sandbox.hold('GET /me/user-earnings', {
      status: 200,
      body: { lifetimeIncomeAmount: '0.5', todayIncomeAmount: '0' },
    });
    await open('/profile');
    await see(EARNINGS);
    await see('0.50');
    await press('profile.me.become_master');
    await see('Close pending review message');
    await page.keyboard.press('Escape');
    await page.mouse.click(5, 5);
    // The button can be pressed only if neither Escape nor the click outside has closed the
    // message.
    await press('profile.me.close_rejected_review_message');
    await seeNo('Close pending review message');

    await settle();
    const asked = () => sandbox.requests.filter((request) => request === 'GET /me/user-earnings').length;
    // Requests of all windows land in one list. Settling first keeps Lin's own late requests out,
    // so any growth after this point comes from the second window.
    const askedOverseas = asked();
    const mainland = await invite({ as: String(MEI.phoneNumber), locale: 'en-CN' });
    await mainland.open('/profile');
    await mainland.see('profile.utility.settings');
    await mainland.settle();
    expect(await mainland.find('profile.utility.community').count()).toBe(0);
    // The counterpart in Lin's window shows that the link is left out for the other visitor, and
    // has not simply been renamed or removed.
    expect(await find('profile.utility.community').count()).toBe(1);
    expect(asked()).toBe(askedOverseas);
  },
);

/**
 * Leads to the field for the server address. The heading is awaited first because mouse clicks at
 * coordinates, unlike those on an element, wait for nothing. The spot is fixed, so another layout
 * or window size would make the twenty taps miss.
 */
async function openServerAddresses({ open, press, type, see, page }: Visitor) {
  await open('/account-management');
  await see('Account Management');
  for (let tap = 0; tap < 20; tap += 1) await page.mouse.click(354, 28);
  await type('Passphrase', 'mirth');
  await press('profile.account_management.confirm_api_debug_unlock');
  await see('api-base-url-input');
}

flow(
  'leaves the server addresses at the first key after five minutes',
  { as: LIN.phoneNumber, clock: true },
  async (stage) => {
    await openServerAddresses(stage);
    await stage.passTime(300_000);
    // Five minutes have passed by now, yet it is this typing, without any save, that must lead
    // back to the start page.
    await stage.type('api-base-url-input', 'https://late.example');
    await stage.page.waitForURL('/');
  },
);

flow('shows another server no token', { as: LIN.phoneNumber }, async (stage) => {
  const { press, type, see, page, sandbox } = stage;
  // For a browser this is a different origin, although the same sandbox answers there. The login
  // can therefore go on after the switch.
  const other = sandbox.url.replace('localhost', '127.0.0.1');
  const logouts: string[] = [];
  const tokensSeenThere: (string | undefined)[] = [];
  // Registered before the address changes, so that the logout and the first request to the new
  // origin are both recorded.
  page.on('request', (request) => {
    const { origin, pathname } = new URL(request.url());
    if (pathname === '/api/auth/logout') logouts.push(origin);
    if (origin === other) tokensSeenThere.push(request.headers().authorization);
  });

  await openServerAddresses(stage);
  // The closing slash is typed on purpose: the confirmation below shows the address without it.
  await type('api-base-url-input', `${other}/api/`);
  await press('profile.api_base_url_debug.save_base_url');
  await see(`Saved API base URL: ${other}/api`);
  await page.reload();
  await page.waitForURL('/login');
  await press('auth.terms_agreement_gate.agree_terms');
  await type('auth.login_phone_panel.phone_number', LIN.phoneNumber.replace('+60 ', ''));
  await press('auth.login_phone_panel.send_otp');
  await see('auth.login_otp_panel.code');
  // Exactly one logout, and to the server that issued the session, not to the new one.
  expect(logouts).toEqual([sandbox.url]);
  // A set holding only undefined also demands that at least one request reached the other origin;
  // with none the set would be empty and the check would fail.
  expect(new Set(tokensSeenThere)).toEqual(new Set([undefined]));
});

flow('opens the page about updates on three quick taps', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, find, page } = stage;
  await open('/settings');
  const version = find('profile.settings.versionInformation');
  for (let tap = 0; tap < 3; tap += 1) await version.click();
  await page.waitForURL('/app-update-debug');
  await press('profile.app_update_debug.check');
  await see('No update available: This build takes no updates.');
  await press('profile.app_update_debug.copy_apns_token');
  await see('Unavailable');
});
