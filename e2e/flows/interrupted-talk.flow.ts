import { expect, flow, LIN } from '@orlavo/e2e';

const STREAM = 'POST /chat/talk/conversations/*/messages/stream';
const as = LIN.phoneNumber;

flow('keeps a conversation true and usable whatever happens to its connection', { as }, async (stage) => {
  const { open, press, type, see, seeNo, find, sandbox } = stage;
  const ask = async (question: string) => {
    await type('chat-input', question);
    await press('chat-send-button');
  };
  const seeOnce = async (text: string) => {
    await see(text);
    expect(await stage.page.getByText(text).count()).toBe(1);
  };
  await open(`/ai-talk-chat?id=${sandbox.addTalk(as, 1)}`);

  // The question never arrives: it waits in the composer, and can be sent again.
  sandbox.next(STREAM, { cut: true });
  await ask('Will it rain?');
  await press('Resume conversation');
  await seeNo("We couldn't confirm the reply.");
  expect(await find('chat-input').inputValue()).toBe('Will it rain?');

  // The question arrives, and the answer is lost on its way back.
  sandbox.next(STREAM, { loseAnswer: true });
  sandbox.nextAnswer({ text: 'Take an umbrella.' });
  await press('chat-send-button');
  await seeOnce('Take an umbrella.');
  await seeOnce('Will it rain?');
  await seeNo('Resume conversation');

  sandbox.expireToken(as);
  sandbox.nextAnswer({ text: 'Snow is unlikely. '.repeat(40) });
  await ask('Will it snow?');
  await see('Snow is unlikely.');
  await press('chat-send-button');
  await seeNo('Resume conversation');
  sandbox.nextAnswer({ text: 'The sun comes back.' });
  await ask('And then?');
  await see('The sun comes back.');
});

flow('answers two windows of one conversation in turn', { as }, async (stage) => {
  const { open, press, type, see, page, sandbox } = stage;
  await open(`/ai-talk-chat?id=${sandbox.addTalk(as, 1)}`);
  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByTestId('chat-input').fill('And me?');

  sandbox.nextAnswer({ text: 'First you. '.repeat(20) });
  await type('chat-input', 'What about me?');
  await press('chat-send-button');
  await see('First you.');
  await other.getByTestId('chat-send-button').click();
  await other.getByText('Your reply is still in progress.').waitFor();
  await other.getByText('Your reply is still in progress.').waitFor({ state: 'hidden' });

  sandbox.nextAnswer({ text: 'Now you.' });
  await other.getByTestId('chat-send-button').click();
  await other.getByText('Now you.').waitFor();
  sandbox.nextAnswer({ text: 'Both of you.' });
  await type('chat-input', 'Who is next?');
  await press('chat-send-button');
  await see('Both of you.');
  await see('Now you.');
});
