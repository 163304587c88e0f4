/*
 * Follows somebody with a new number through the first steps: an interest, the profile form, then
 * the home. Requests are held in the sandbox to stop the app at moments that usually pass too fast
 * to look at. The last cases skip the form while its save is under way and check that a late
 * answer moves nobody.
 */
import { expect, NEW_PHONE_NUMBER, onPhone } from '@orlavo/phone';
import { ScrollView } from 'react-native';
import { methodsOf, viewsOfType } from '../harness/views';

onPhone('leads a newcomer to the profile form', { as: NEW_PHONE_NUMBER }, async ({ open, press, see }) => {
  await open('/');
  await press('onboarding-interest-option-career');
  // Where the main button is.
  expect(methodsOf(ScrollView).scrollToEnd).toHaveBeenCalled();
  await press('onboarding-interest-continue');
  await see('onboarding-profile-skip');
});

onPhone('keeps a screen reader off the page that waits', { as: NEW_PHONE_NUMBER }, async (phone) => {
  // The hold has to come before the opening. The opening is awaited only after the release, as it
  // may depend on the held answer.
  phone.sandbox.hold('GET /onboarding/**');
  const isOpened = phone.open('/settings');
  await phone.see('onboarding-busy');
  const [stack] = viewsOfType('RNSScreenStack');
  let around = stack?.parent;
  // Climbs to the nearest view that hides everything inside it from a screen reader. Without one
  // the climb ends above the root with nothing, and the check fails.
  while (around && around.props.importantForAccessibility !== 'no-hide-descendants') around = around.parent;
  expect(around).toBeTruthy();
  phone.sandbox.release();
  await isOpened;
});

const EDITOR = 'user-profile.edit_user_profile';
const CONFIRM = 'common.birth_date_time_picker_modal.confirm_current_picker';

for (const outcome of ['is done', 'fails']) {
  onPhone(
    `leaves a newcomer on the home whose first profile ${outcome} later`,
    { as: NEW_PHONE_NUMBER },
    async ({ open, press, type, see, until, settle, path, sandbox }) => {
      await open('/');
      await press('onboarding-interest-option-career');
      await press('onboarding-interest-continue');
      await type(`${EDITOR}.name`, 'Mei');
      await press('common.birth_date_time_field.open_date_picker');
      // One confirmation does not finish the picker, and both steps share this id.
      await press(CONFIRM);
      await press(CONFIRM);
      for (const place of ['birth_place', 'current_residence']) {
        await press(`${EDITOR}.open_${place}`);
        await type('user-profile.location_search.query', 'Penang');
        await press('George Town');
      }
      // Held, the first save is still open when the form is skipped. The 503 is for the request
      // that follows it after the release.
      sandbox.hold('POST /user-profiles');
      if (outcome === 'fails') {
        sandbox.next('PATCH /auth/profile', { status: 503, body: { message: 'Back in a minute' } });
      }
      await press(`${EDITOR}.save`);
      // A skip before the request has gone out would leave no save to come back late.
      await until('the save', () => sandbox.requests.includes('POST /user-profiles'));
      await press('onboarding-profile-skip');
      await until('the home', () => path() === '/');
      sandbox.release();
      await until('the account', () => sandbox.requests.includes('PATCH /auth/profile'));
      if (outcome === 'fails') await see('Back in a minute');
      // The path is the home already, so the last check would pass at once. Settling first gives a
      // late move away from it the time to happen.
      await settle();
      await until('the home, still', () => path() === '/');
    },
  );
}
