import { jest } from '@jest/globals';
import { CHEN, expect, LIN, onPhone, opens, shows } from '@orlavo/phone';
import { Keyboard } from 'react-native';
import { MasterChatReviewModal } from '@/features/master-chat/room/flows/MasterChatReviewModal';
import { MasterChatReportModal } from '@/features/safety/public/report-modal';

opens('/master-chat/consult?masterId=nobody&masterRating=x');
opens('/master-voice-call-consult?masterId=mali');

onPhone('the page that begins a consultation', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/master-chat/consult?masterId=chen&initialMode=voice');
  await see('Voice Consultation Agreement');
  await press('master-chat-consult-text-tab');
  await press('master-chat-consult-profile-chip');
  await press('user-profile.user_profiles_panel.back');
  await press('master-chat-consult-master-card');
  await see('View profile');
});

onPhone('a busy master, who takes texts', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/master-chat/consult?masterId=mali');
  await see('Busy');
  const putKeyboardAway = jest.spyOn(Keyboard, 'dismiss');
  await press('master-chat-consult-profile-chip');
  await see('master-chat-consult-single-profile-picker');
  expect(putKeyboardAway).toHaveBeenCalled();
});

// Neither coins nor a birth profile are asked for before that.
for (const isFree of [false, true]) {
  const as = '+60 123007788';
  onPhone(`says that it can't make a ${isFree ? 'free' : 'paid'} call`, { as }, async (phone) => {
    const { open, press, see, sandbox } = phone;
    await sandbox.setOnboarding(as, { stage: 'skipped' });
    if (isFree) await sandbox.grantFreeCall(as);
    await open('/master-voice-call-consult?masterId=aisyah');
    await press(isFree ? 'Start Free Call' : 'Consult Now');
    await see('This phone can’t make voice calls.');
  });
}

onPhone("a master's inbox", { as: CHEN.phoneNumber }, async ({ open, see, sandbox }) => {
  await sandbox.consult(LIN.phoneNumber, 'chen', 'Should I move?');
  await open('/master-chat/inbox');
  await see('Should I move?');
});

const nothing = () => {};
const form = { visible: true, isSubmitting: false, onSubmit: nothing, onClose: nothing };
shows(
  "a consultation's review",
  <MasterChatReviewModal
    {...form}
    rating={5}
    comment=" Kind "
    onChangeRating={nothing}
    onChangeComment={nothing}
  />,
  async ({ see }) => {
    await see('master-review-star-4');
    await see('4/200');
  },
);
shows(
  "a master's report of a customer",
  <MasterChatReportModal
    {...form}
    reason="spam"
    reasonOptions={['suspected_fraud', 'spam']}
    titleKey="detail.safety.reportUserModalTitle"
    details=""
    onSelectReason={nothing}
    onChangeDetails={nothing}
  />,
  async ({ see }) => {
    await see('Report this user');
    await see('master-chat-report-reason-suspected_fraud');
  },
);
