import { jest } from '@jest/globals';
import { CHEN, expect, LIN, onPhone, opens } from '@orlavo/phone';
import type { ConsultationStateResponse } from '@orlavo/shared-types/billing';
import { router } from 'expo-router';
import { AccessibilityInfo } from 'react-native';
import { BillingHints } from '@/features/realtime-call/billing/BillingHints';

opens('/realtime-call-room?action=invitation&sessionId=over', ({ see }) => see('This call has ended'));

onPhone('a call that this phone has no SDK for, and its summary', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, sandbox } = stage;
  const sessionId = await sandbox.placeCall(LIN.phoneNumber, 'chen');
  await sandbox.pickUpCall(LIN.phoneNumber);
  await open(`/realtime-call-room?action=join&sessionId=${sessionId}`);
  await see('This phone can’t make voice calls.');
  await press('realtime-call.realtime_call_room.exit_room');
  await see('Total Cost');
  await type('realtime-call-summary-comment-input', 'Too short');
  await see('9/200');
});

onPhone('a page that is open over a call outlasts it', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, see, seeNo, until, path, sandbox } = stage;
  await sandbox.placeCall(LIN.phoneNumber, 'chen');
  await sandbox.pickUpCall(LIN.phoneNumber);
  await open('/master-center');
  await see('realtime-call-room-screen');
  await open('/language');
  await sandbox.hangUp(LIN.phoneNumber);
  await seeNo('realtime-call-room-screen');
  expect(path()).toBe('/language');
  router.back();
  await until('the page before the call', () => path() === '/master-center');
});

onPhone('a room whose call is over goes from under other pages', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, see, seeNo, until, path } = stage;
  await open('/master-center');
  await open('/realtime-call-room?action=invitation&sessionId=over');
  await see('This call has ended');
  await open('/language');
  await seeNo('realtime-call-room-screen');
  expect(path()).toBe('/language');
  router.back();
  await until('the page before the call', () => path() === '/master-center');
});

onPhone('a page over the room stays when nobody answers the call', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, path, sandbox } = stage;
  const sessionId = await sandbox.placeCall(LIN.phoneNumber, 'chen');
  await open('/profile');
  await press('realtime-call.realtime_call_outgoing_waiting_modal.minimize');
  await sandbox.hold('POST /realtime-call/sessions/*/join');
  router.push(`/realtime-call-room?action=join&sessionId=${sessionId}`);
  await see('realtime-call-room-screen');
  router.push('/language');
  await see('Bahasa Melayu');
  await sandbox.hangUp(CHEN.phoneNumber);
  await seeNo('realtime-call-waiting-window');
  expect(path()).toBe('/language');
  await sandbox.release();
});

onPhone("says that a call's coins run out", {}, async ({ show }) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const billingState = {
    walletSnapshot: { availableCoins: 20 },
    settlementSnapshot: { consumedCoins: 30 },
    clientHints: { warningCode: 'VOICE_LAST_STEP_BALANCE_WARNING' },
  } as ConsultationStateResponse;
  await show(<BillingHints billingState={billingState} />);
  expect(announce).toHaveBeenCalledWith(expect.stringContaining('Your coins run out'), { queue: true });
  announce.mockRestore();
});
