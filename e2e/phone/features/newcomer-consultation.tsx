/*
 * Checks the free consultation of a newcomer from both ends, the customer's and the master's. The
 * cases with a phone first put a gift or an order into the sandbox, then open a page that has to
 * show it. The others render one component by itself with fixed props and look for a single text
 * or id. Those that count time get the server's time as a prop, so the hour of the run doesn't
 * matter.
 */
import { CHEN, LIN, onPhone, shows } from '@orlavo/phone';
import {
  NewcomerConsultationRoomStatus,
  NewcomerContinuationDecisionModal,
  NewcomerEndConsultationModal,
} from '@/features/newcomer-consultation/public/call-room';

/**
 * Fills minutes and seconds into one fixed hour: at('04:00') is 10:04:00 UTC.
 */
const at = (time: string) => `2026-05-01T10:${time}Z`;
const nothing = () => {};

onPhone(
  'the welcome gift and the featured masters',
  { as: LIN.phoneNumber },
  async ({ open, press, see, sandbox }) => {
    await sandbox.grantFreeCall(LIN.phoneNumber);
    await open('/');
    await press('newcomer-welcome-consult-now');
    await see('FREE NOW');
  },
);

onPhone('a voucher', { as: LIN.phoneNumber }, async ({ open, see, sandbox }) => {
  await sandbox.grantFreeCall(LIN.phoneNumber);
  await open('/my-vouchers');
  await see('Only available for voice calls');
});

onPhone('an ongoing consultation', { as: LIN.phoneNumber }, async ({ open, see, sandbox }) => {
  await sandbox.consult(LIN.phoneNumber, 'chen');
  await open('/ongoing-consultations');
  await see('Waiting for the first reply');
});

// The same order as in the case before, seen by the master this time.
onPhone('an order that waits for its master', { as: CHEN.phoneNumber }, async ({ open, see, sandbox }) => {
  await sandbox.consult(LIN.phoneNumber, 'chen');
  await open('/settings');
  await see('pending-order-banner');
});

// From 04:00 to 05:00 exactly 60 seconds are left, which has to count as the final minute already.
shows(
  'the final free minute',
  <NewcomerConsultationRoomStatus
    consultation={{
      programType: 'newcomer_benefit',
      phase: 'free_active',
      freeStartedAt: at('00:00'),
      freeEndsAt: at('05:00'),
      decisionEndsAt: null,
      paidStartedAt: null,
    }}
    serverNow={at('04:00')}
  />,
  ({ see }) => see('Final free minute'),
);

// Continuing is allowed, yet the status must lead to the recharge button. The choice stays open
// for 90 seconds, from 05:00 to 06:30.
shows(
  'the choice without enough coins',
  <NewcomerContinuationDecisionModal
    visible
    canContinue
    decisionEndsAt={at('06:30')}
    serverNow={at('05:00')}
    freeDurationMinutes={5}
    masterName="Aisyah"
    priceText="2"
    status="insufficient_balance"
    onContinue={nothing}
    onRecharge={nothing}
    onAutoLeave={nothing}
  />,
  ({ see }) => see('newcomer-decision-recharge'),
);

shows(
  "the master's question before ending a free call",
  <NewcomerEndConsultationModal
    visible
    isMaster
    isConfirming={false}
    onCancel={nothing}
    onConfirm={nothing}
  />,
  ({ see }) => see('Confirm ending this consultation?'),
);
