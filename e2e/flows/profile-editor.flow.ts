/*
 * Fills in the profile form in a browser and follows what comes of it: onboarding with its free
 * report, a room invitation, people added to the list, and the date wheels. Most flows go through
 * fillForm, which leaves saving to the caller, so that a flow can first arrange a refusal, a lost
 * answer or a lost network. Several then count the POST requests kept by the sandbox, since a
 * profile must be created once however often saving is tried.
 */
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';
import { expect, flow, LIN, NEW_PHONE_NUMBER } from '../flow';
import { signInByPhone } from '../sign-in';
import type { Visitor } from '../visitor';

const DATE = 'common.birth_date_time_field.open_date_picker';
const TIME = 'common.birth_date_time_field.open_time_picker';
const CONFIRM = 'common.birth_date_time_picker_modal.confirm_current_picker';
const NAME = 'user-profile.edit_user_profile.name';
const SAVE = 'user-profile.edit_user_profile.save';

/**
 * Expects the form to be open, and stops short of saving. The last argument goes to press, so it
 * may be the text of a suggestion, such as George Town for the query Penang, or a test id.
 */
async function fillForm({ press, type }: Visitor, name: string, place: string, choosePlace: string) {
  await type(NAME, name);
  await press(DATE);
  await press('1998');
  // The picker is still open after the first confirmation and closes on the second.
  await press(CONFIRM);
  await press(CONFIRM);
  for (const field of ['birth_place', 'current_residence']) {
    await press(`user-profile.edit_user_profile.open_${field}`);
    await type('user-profile.location_search.query', place);
    await press(choosePlace);
  }
}

flow(
  'leads a newcomer over the own profile to the first report',
  { as: NEW_PHONE_NUMBER },
  async (visitor) => {
    const { open, press, see, find, settle, page, sandbox } = visitor;
    await open();
    await press('onboarding-interest-option-career');
    await press('onboarding-interest-continue');
    await press(SAVE);
    await see('Please enter a name.');
    await fillForm(visitor, 'Mei', 'Penang', 'George Town');

    // Without a body the app falls back on its own words; the second refusal brings a message,
    // which is shown instead.
    sandbox.next('PATCH /auth/profile', { status: 503 });
    await press(SAVE);
    await see("The profile wasn't saved.");
    sandbox.next('PATCH /auth/profile', { status: 503, body: { message: 'Back in a minute' } });
    await press(SAVE);
    await see('Back in a minute');
    await press(SAVE);
    const report = '/report-preview?flow=onboarding&reportType=career_2026';
    await page.waitForURL(report);
    // The filled form was saved three times and refused twice, yet the profile was posted once.
    expect(sandbox.requests.filter((request) => request === 'POST /user-profiles')).toHaveLength(1);

    // A restart doesn't lose the free report.
    await open();
    await page.waitForURL(report);

    await see('New users unlock free');
    await press('reports.preview.purchase');
    await see('report-free-original-price');
    const STEP_MS = 600_000;
    // Ten minutes for each stage keep the order unfinished across the restart below, until the
    // sandbox's clock is moved on.
    sandbox.steerNextReportOrder({ startMs: STEP_MS, writeMs: STEP_MS });
    await press('report-purchase-confirm');
    await see('Generating report');

    // It is theirs now, and is offered for coins neither after a restart nor when they come back from it.
    await open();
    await page.waitForURL(report);
    await see('Generating report');
    expect(await find('report-unlock-price').count()).toBe(0);
    sandbox.advanceClock(STEP_MS);
    await page.waitForURL(/report-detail/);
    expect(sandbox.reportOrdersOf(NEW_PHONE_NUMBER)).toMatchObject([{ paymentMethod: 'new-user-benefit' }]);

    // Once it is read, the app is open.
    await press('reports.detail.back');
    await page.waitForURL('/');
    // A late redirect would go unnoticed by the wait above, so the path is read again once the
    // page is quiet.
    await settle();
    expect(new URL(page.url()).pathname).toBe('/');
  },
);

/**
 * The report is in a frame, and the page may hold hidden frames too, so a visible one is picked
 * before looking for the name.
 */
const readReportOf = ({ page }: Visitor, name: string) =>
  page.frameLocator('iframe >> visible=true').getByText(`Written for ${name}`).first().waitFor();

flow('leads a new number from the code to the text of the free report, and home', {}, async (visitor) => {
  const { open, press, see, settle, page } = visitor;
  await open();
  await signInByPhone(visitor, NEW_PHONE_NUMBER);
  await press('auth.login_otp_panel.verify_otp');
  await press('onboarding-interest-option-career');
  await press('onboarding-interest-continue');
  await fillForm(visitor, 'Mei', 'Penang', 'George Town');
  await press(SAVE);
  await press('reports.preview.purchase');
  await press('report-purchase-confirm');
  await readReportOf(visitor, 'Mei');
  await settle();
  await press('reports.detail.back');
  await see('new_home.header.menu');
  // One step back leaves the app altogether, so neither the sign-in nor the onboarding may remain
  // in the history behind the home.
  await page.goBack();
  await page.waitForURL('about:blank');
});

flow('keeps the free report for whoever skips the onboarding', { as: NEW_PHONE_NUMBER }, async (visitor) => {
  const { open, press, see, scrollTo, page } = visitor;
  await open();
  await press('onboarding-interest-option-career');
  await press('onboarding-interest-continue');
  await see('onboarding-profile-skip');
  await page.goBack();
  await press('onboarding-interest-skip');
  await see('new_home.header.menu');
  // There is nothing left to skip, but the way home.
  await page.goForward();
  await press('onboarding-profile-skip');
  await see('new_home.header.menu');
  await scrollTo('new_home.section.view_all');
  await press('new_home.section.view_all');
  await press('report-preview-career_2026');
  await press('reports.preview.purchase');
  await fillForm(visitor, 'Mei', 'Penang', 'George Town');
  await press(SAVE);
  await see('report-free-original-price');
  await press('report-purchase-confirm');
  await readReportOf(visitor, 'Mei');
});

flow('shows a newcomer the room that they came for', { as: NEW_PHONE_NUMBER }, async (visitor) => {
  const { open, press, see, reload, page, settle, goOffline, goOnline } = visitor;
  await open(`/deeplink?g=room/${ROOMS.teaAndStars}`);
  await see('onboarding-interest-option-career');
  // The reload falls in the middle of the onboarding, so the room has to be remembered across it.
  await reload();
  await press('onboarding-interest-option-career');
  await press('onboarding-interest-continue');
  await fillForm(visitor, 'Mei', 'Penang', 'George Town');
  await settle();
  await goOffline();
  await press(SAVE);
  await see("The profile wasn't saved.");
  // Save is not pressed again: the invitation shows that the app repeats the failed save by itself
  // once it is online.
  await goOnline();
  await see('You are invited to join Tea and stars.');
  await press('party.voice_room_invite.accept');
  await page.waitForURL('**/party-room');
});

flow(
  'completes the own profile later, although the answer is lost',
  { as: NEW_PHONE_NUMBER },
  async (visitor) => {
    const { open, press, see, page, sandbox } = visitor;
    sandbox.setOnboarding(NEW_PHONE_NUMBER, { stage: 'skipped' });
    await open('/user-profile-edit?flow=profile-completion');
    await fillForm(visitor, 'Mei', 'Penang', 'George Town');
    // The server creates the profile but the app hears nothing. It must reach the home all the
    // same and not post a second time.
    sandbox.next('POST /user-profiles', { loseAnswer: true });
    await press(SAVE);
    await page.waitForURL('/');
    await open('/user-profiles');
    await see('Me');
    expect(sandbox.requests.filter((request) => request === 'POST /user-profiles')).toHaveLength(1);
  },
);

flow('keeps the form of a person whom the server refuses', { as: LIN.phoneNumber }, async (visitor) => {
  const { open, press, see, seeNo, page, sandbox } = visitor;
  await open('/user-profiles');
  await press('user-profile.add_user_profile_button.add_profile');
  await fillForm(visitor, 'Ann', 'Penang', 'George Town');
  sandbox.next('POST /user-profiles', { status: 422 });
  await press(SAVE);
  await see("A profile change couldn't be saved.");
  await seeNo("The profile wasn't saved.");
  // The form is not filled in again, so Ann can be saved only if the refusal left the fields as
  // they were.
  await press(SAVE);
  await see('Edit Ann');
  expect(await page.getByLabel('Edit Ann').count()).toBe(1);
});

flow('keeps a person added offline, and sends them once', { as: LIN.phoneNumber }, async (visitor) => {
  const { open, press, see, settle, reload, goOffline, goOnline, sandbox } = visitor;
  await open('/user-profiles');
  await press('user-profile.add_user_profile_button.add_profile');
  await see(NAME);
  // The form is opened and left to finish loading first, because it is filled in and saved
  // offline.
  await settle();
  await goOffline();
  // Place search has no answer offline, so the typed words are taken as they are.
  await fillForm(visitor, 'Ann', 'Ulu Tiram', 'user-profile.location_search.use_typed');
  await press('user-profile.edit_user_profile.open_select_field');
  await press('Friend');
  await press('user-profile.edit_user_profile.confirm_relationship');
  await press(SAVE);
  await see('Edit Ann');

  await goOnline();
  await expect.poll(() => sandbox.requests).toContain('POST /user-profiles');
  await settle();
  await reload();
  await press('Edit Ann');
  await see('Ulu Tiram');
  expect(sandbox.requests.filter((request) => request === 'POST /user-profiles')).toHaveLength(1);
});

flow(
  'turns the wheels by mouse and keyboard, in both calendars',
  { as: LIN.phoneNumber },
  async (visitor) => {
    const { open, press, see, settle, find, page } = visitor;
    const wheels = page.getByRole('spinbutton');
    const shown = () => wheels.evaluateAll((all) => all.map((wheel) => wheel.getAttribute('aria-valuetext')));
    await open('/user-profile-edit');
    await press(TIME);
    const box = await wheels.first().boundingBox();
    if (!box) throw new Error('The year wheel is nowhere');
    await page.mouse.move(box.x + 40, box.y + 113);
    // A row is 42 pixels, so ten rows take the wheel from 2000 to 2010, and the drag of 84 pixels
    // below takes it back two years to 2008.
    await page.mouse.wheel(0, 10 * 42);
    await expect.poll(shown).toEqual(['2010', 'January', '1']);
    await page.mouse.down();
    await page.mouse.move(box.x + 40, box.y + 113 + 84, { steps: 8 });
    // A hand that has come to rest gives the wheel no swing.
    await settle();
    await page.mouse.up();
    await expect.poll(shown).toEqual(['2008', 'January', '1']);
    await wheels.last().press('End');
    await expect.poll(shown).toEqual(['2008', 'January', '31']);
    // The 31st does not exist in February, so the day falls back to the last one, the 29th in the
    // leap year 2008.
    await press('February');
    await expect.poll(shown).toEqual(['2008', 'February', '29']);

    await press('common.birth_date_time_picker_modal.select_lunar');
    // The date is kept and only its name changes: 29 February 2008 is the 23rd day of the first
    // lunar month.
    await expect.poll(shown).toEqual(['2008', '正月', '廿三']);
    await press('初一');
    await press('common.birth_date_time_picker_modal.cancel');
    await press(DATE);
    // The cancelled choice is gone, and the picker opens in the solar calendar again, at January
    // 2000.
    await see('January');
    await press('common.birth_date_time_picker_modal.select_lunar');
    await wheels.last().press('Home');
    // Confirmed while the wheel still turns.
    await press(CONFIRM);
    await press(CONFIRM);
    await find('Add Profile').waitFor();
    // Home turned the lunar day from the 25th to the first, which is 24 days back from 1 January
    // 2000.
    await see('8 Dec 1999');
  },
);
