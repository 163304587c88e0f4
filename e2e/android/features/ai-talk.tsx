import { LIN, onAndroid } from '@orlavo/android';

onAndroid('streams an answer', {}, async ({ open, type, press, see, seeNo, sandbox }) => {
  await open('/ai-talk-launch?launchRoleId=zodiac');
  sandbox.nextAnswer({ text: 'Look at **the Moon**.' });
  await type('chat-input', 'Where is my luck?');
  await press('chat-send-button');
  await see('Look at the Moon.');
  await seeNo('chat-streaming-indicator');
});

onAndroid('shows an earlier conversation', {}, async ({ open, see, sandbox }) => {
  await open(`/ai-talk-chat?id=${sandbox.addTalk(LIN.phoneNumber, 2)}`);
  await see('Question 2');
});
