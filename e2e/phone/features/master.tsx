/*
 * Covers what a master's clients and the master see, and the forms for verifying an identity and
 * applying as a master. Most tests walk through pages as a signed-in user against the sandbox. The
 * two form tests are about drafts: what was typed has to outlast a failed request or a page taken
 * away in the background, but not a page that was left.
 */
import { CHEN, expect, LIN, onPhone, opens, shows } from '@orlavo/phone';
import { queryClient } from '@/core/query-client';
import { IDENTITY_VERIFICATION_QUERY_KEY } from '@/features/identity/public/verification';
import { IdentityVerificationRequiredModal } from '@/features/identity/public/views';
import { BecomeAMasterScreen } from '@/features/master/application/BecomeAMasterScreen';
import { become } from '../harness/app-state';
import { findView } from '../harness/views';

// Nobody has this ID, and the page has to open all the same.
opens('/master-detail?masterId=nobody');

onPhone(
  "a master's page, with its review and its report",
  { as: LIN.phoneNumber },
  async ({ open, press, type, see, settle }) => {
    await open('/master-detail?masterId=mali');
    await press('Write a review');
    // The stars are locked until the server has said that she may write one.
    await settle();
    await press('master-review-star-5-full');
    await type('master-review-comment-input', 'Lovely.');
    await press('master-review-submit-button');
    await see('Lin Yue');
    await press('master.master_detail.more');
    await press('master.master_detail.report');
    await see('master-report-details-input');
  },
);

onPhone("a master's own tab", { as: CHEN.phoneNumber }, async ({ open, press, see }) => {
  await open('/profile');
  await see('1,695');
  await press('master.master_center_wallet.select_live_income');
  await see('Live Earnings');
});

const nothing = () => {};
shows(
  'the demand for a verified identity',
  <IdentityVerificationRequiredModal
    visible
    title="Verify first"
    body="Payouts need your name."
    verifyLabel="Verify"
    laterLabel="Later"
    onVerify={nothing}
    onLater={nothing}
  />,
  ({ see }) => see('Verify first'),
);

const [FRONT, BACK] = ['identity-verification-front-upload', 'identity-verification-back-upload'] as const;

onPhone(
  'keeps a half-filled identity form over a failed refetch',
  { as: LIN.phoneNumber },
  async ({ open, press, type, see, until, sandbox }) => {
    await open('/identity-verification');
    await type('identity-verification-real-name-input', 'Lin Yue');
    await type('identity-verification-id-number-input', 'A1234567');
    // Makes the refetch fail after both fields are filled, which is when a form could be replaced
    // by an error and lose them.
    await sandbox.next('GET /me/identity-verification', { status: 400 });
    // Not awaited, as the failure shows itself by the retry button that is pressed next.
    void queryClient.refetchQueries({ queryKey: IDENTITY_VERIFICATION_QUERY_KEY });
    await press('profile.identity_verification.retry');
    await press('identity-verification-submit');
    // Only a form that still has its name and number gets as far as the photos.
    await see('Add a photo of each side');
    // Tapped at once, as by an impatient thumb: the second is as if nothing had been chosen.
    await Promise.all([press(FRONT), press(BACK)]);
    // While the view can't be found, the pattern is tested against "undefined", doesn't match, and
    // the wait goes on.
    await until('the photo to be sent', () => /Uploaded/.test(findView(FRONT)?.props.accessibilityLabel));
  },
);

onPhone(
  'keeps an application whose page the phone has taken away, and none that somebody has left',
  { as: LIN.phoneNumber },
  async ({ show, type, see }) => {
    const NICKNAME = 'become-master-nickname-input';
    await show(<BecomeAMasterScreen />);
    await type(NICKNAME, 'Moon Lin');
    // The app must be in the background before the page is removed; that order is what tells a
    // page taken away from one that was left.
    become('background');
    await show(null);
    become('active');
    await show(<BecomeAMasterScreen />);
    expect((await see(NICKNAME)).props.value).toBe('Moon Lin');
    // Now the page goes while the app is active, which counts as leaving, so the nickname must be
    // empty next time.
    await show(null);
    await show(<BecomeAMasterScreen />);
    expect((await see(NICKNAME)).props.value).toBe('');
  },
);
