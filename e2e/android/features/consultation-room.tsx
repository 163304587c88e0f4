import { CHEN, LIN, onAndroid, opens } from '@orlavo/android';

opens('/master-chat/nothing?openReview=1');

onAndroid("a customer's consultation room", { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, sandbox } = stage;
  const sessionId = await sandbox.consult(LIN.phoneNumber, 'chen', 'Should I move?');
  await sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Not yet.');
  await open(`/master-chat/${sessionId}`);
  await see('Not yet.');
  await type('master-chat-input', 'When?');
  await press('master-chat.master_chat.send_message');
  await see('master-chat-consultation-card');
  await press('master-chat.master_chat.header_action');
  await see('Keep talking');
});
