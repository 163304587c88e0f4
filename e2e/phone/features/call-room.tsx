import { jest } from '@jest/globals';
import { expect, LIN, onPhone, opens } from '@orlavo/phone';
import type { ConsultationStateResponse } from '@orlavo/shared-types/billing';
import { AccessibilityInfo } from 'react-native';
import { BillingHints } from '@/features/realtime-call/billing/BillingHints';

opens('/realtime-call-room?action=invitation&sessionId=over', ({ see }) => see('This call has ended'));

onPhone('a call without a microphone, and its summary', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, sandbox } = stage;
  const sessionId = await sandbox.placeCall(LIN.phoneNumber, 'chen');
  await sandbox.pickUpCall(LIN.phoneNumber);
  await open(`/realtime-call-room?action=join&sessionId=${sessionId}`);
  await see('No microphone can be used here');
  await press('realtime-call.realtime_call_room.exit_room');
  await see('Total Cost');
  await type('realtime-call-summary-comment-input', 'Too short');
  await see('9/200');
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
