import { NEW_PHONE_NUMBER, onAndroid } from '@orlavo/android';

onAndroid('leads a newcomer to the profile form', { as: NEW_PHONE_NUMBER }, async ({ open, press, see }) => {
  await open('/');
  await press('onboarding-interest-option-career');
  await press('onboarding-interest-continue');
  await see('onboarding-profile-skip');
});
