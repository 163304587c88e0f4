import { LIN, onAndroid, opens } from '@orlavo/android';

opens('/realtime-call-room?action=invitation&sessionId=over', ({ see }) => see('This call has ended'));

onAndroid('a call without a microphone, and its summary', { as: LIN.phoneNumber }, async (stage) => {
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
