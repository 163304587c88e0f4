/*
 * Checks the marketing page, a popup rendered from fixed props, and the notice and popup that a
 * signed-in user meets. For the last two the sandbox makes the offer first, and an ordinary page
 * is opened afterwards.
 */
import { LIN, onPhone, opens, shows } from '@orlavo/phone';
import { MarketingScenarioPopup } from '@/features/marketing/views/MarketingScenarioPopup';

opens('/marketing-notifications', ({ see }) => see('Home banners'));

shows(
  'the popup of a scenario',
  <MarketingScenarioPopup
    visible
    iconKey="fortune"
    title="A new day"
    body="Your fortune is here."
    actionLabel="Look"
    dismissLabel="Later"
    onOpen={() => {}}
    onDismiss={() => {}}
  />,
  ({ see }) => see('A new day'),
);

onPhone('shows a notice', { as: LIN.phoneNumber }, async ({ open, see, sandbox }) => {
  // The offer is marked as eligible for an in-app notice, and its body is the text that must
  // appear.
  await sandbox.offerMarketing('in_app', 'note', { body: 'A notice', inAppNoticeEligible: true });
  await open('/settings');
  await see('A notice');
});

onPhone('shows a popup', { as: LIN.phoneNumber }, async ({ open, see, sandbox }) => {
  await sandbox.offerMarketing('popup', 'gift');
  await open('/settings');
  await see('A gift for two');
});
