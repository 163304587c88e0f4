import { type AppWindow, cue, expect, flow, LIN } from '@orlavo/e2e';

const STREAM = 'POST /chat/talk/conversations/*/messages/stream';
const as = LIN.phoneNumber;

async function ask({ type, press, seeNo }: AppWindow, question: string) {
  // While an answer comes, the button stops it.
  await seeNo('Stop generation');
  await type('chat-input', question);
  await press('chat-send-button');
}

flow('keeps a conversation true and usable whatever happens to its connection', { as }, async (stage) => {
  const { open, press, see, seeNo, find, sandbox } = stage;
  const seeOnce = async (text: string) => {
    await see(text);
    expect(await stage.page.getByText(text).count()).toBe(1);
  };
  await open(`/ai-talk-chat?id=${sandbox.addTalk(as, 1)}`);

  // The question never arrives: there is one way to send it again.
  sandbox.next(STREAM, { cut: true });
  await ask(stage, 'Will it rain?');
  await see("We couldn't confirm the reply.");
  await seeNo('Resume conversation');
  await seeNo('Generate again');
  await stage.goOffline();
  await see("You're offline.");
  await stage.goOnline();

  // The question arrives, and the answer is lost on its way back.
  sandbox.next(STREAM, { loseAnswer: true });
  sandbox.nextAnswer({ text: 'Take an umbrella.' });
  await press('Retry this request');
  await seeOnce('Take an umbrella.');
  expect(await find('chat-input').inputValue()).toBe('');
  await seeOnce('Will it rain?');
  await seeNo('Resume conversation');

  sandbox.expireToken(as);
  sandbox.nextAnswer({ text: 'Snow is unlikely. So is hail.', until: cue() });
  await ask(stage, 'Will it snow?');
  await see('Snow is unlikely.');
  await press('chat-send-button');
  await seeNo('Resume conversation');
  sandbox.nextAnswer({ text: 'The sun comes back.' });
  await ask(stage, 'And then?');
  await see('The sun comes back.');
});

flow('answers two windows of one conversation in turn', { as }, async (first) => {
  const { sandbox } = first;
  const second = await first.newWindow();
  const conversation = `/ai-talk-chat?id=${sandbox.addTalk(as, 1)}`;
  for (const window of [first, second]) {
    await window.open(conversation);
    await window.see('Question 1');
  }

  const refused = cue();
  sandbox.nextAnswer({ text: 'First you. Then the other.', until: refused });
  await ask(first, 'What about me?');
  await first.see('First you.');
  await ask(second, 'And me?');
  await second.see('Your reply is still in progress.');
  refused.give();
  await second.seeNo('Your reply is still in progress.');

  sandbox.nextAnswer({ text: 'Now you.' });
  await second.press('chat-send-button');
  await second.see('Now you.');
  await second.seeNo('chat-send-button');
  sandbox.nextAnswer({ text: 'Both of you.' });
  await ask(first, 'Who is next?');
  await first.see('Both of you.');
  await first.see('Now you.');
});
