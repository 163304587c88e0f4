import { CHEN, LIN, onPhone } from '@orlavo/phone';

onPhone(
  'waits for a master, also in the small window',
  { as: LIN.phoneNumber },
  async ({ open, press, see, sandbox }) => {
    await sandbox.placeCall(LIN.phoneNumber, 'chen');
    await open('/profile');
    await press('Pause music');
    await press('realtime-call.realtime_call_outgoing_waiting_modal.minimize');
    await see('You can keep browsing');
  },
);

onPhone('shows a master who is calling', { as: CHEN.phoneNumber }, async ({ open, press, see, sandbox }) => {
  await sandbox.ringMaster();
  await open('/profile');
  await see('Mei Ling');
  await press('realtime-call.realtime_call_invitation_coordinator.reject_incoming_invitation');
});
