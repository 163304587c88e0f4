import { jest } from '@jest/globals';
import { expect, onPhone, opens, shows } from '@orlavo/phone';
import {
  ChatMessageBubble,
  type ChatMessageBubbleProps,
} from '@/features/ai-talk/chat/timeline/ChatMessageBubble';

const answer = (
  message: Partial<ChatMessageBubbleProps['message']>,
  props?: Partial<ChatMessageBubbleProps>,
) => (
  <ChatMessageBubble
    message={{ id: 'a1', role: 'assistant', text: '', status: 'completed', ...message }}
    isLatestAssistantMessage
    isMenuOpen={false}
    progressStage={null}
    onOpenAssistantMessageMenu={() => {}}
    {...props}
  />
);

opens('/ai-talk-chat', async ({ see }) => {
  await see('common.chart_mode_chip.open_mode_picker');
  await see('chat-send-button');
});

shows(
  'a standalone answer with its progress',
  answer({ text: 'Yes.', progressMessages: ['Read the chart'] }),
  async ({ see }) => {
    for (const name of ['completed', 'Read the chart', 'chat-assistant-thinking-divider', 'Yes.'])
      await see(name);
  },
);

shows(
  'a standalone answer that is awaited',
  answer({ status: 'thinking' }, { progressStage: 'fetching_chart' }),
  async ({ see }) => {
    for (const name of ['Fetching chart data', 'chat-assistant-thinking-divider', 'chat-reply-text'])
      await see(name);
  },
);

shows('a stopped answer', answer({ status: 'stopped' }), ({ see }) => see('stopped'));

shows(
  'a cancelled answer of a talk, without its progress',
  answer({ status: 'cancelled', text: 'So far', progressMessages: ['Read'] }, { variant: 'talk' }),
  async ({ see, seeNo }) => {
    await see('So far');
    await seeNo('User Cancelled');
    await seeNo('chat-assistant-thinking-panel');
  },
);

onPhone('tells how an answer is typed', {}, async ({ show, until }) => {
  const [onActivity, onProgress] = [jest.fn(), jest.fn()];
  await show(
    answer(
      { status: 'thinking', text: 'Yes' },
      { onAssistantTypingActivityChange: onActivity, onAssistantTypingProgress: onProgress },
    ),
  );
  await until('the last letter', () => onProgress.mock.calls.length === 3);
  expect(onActivity.mock.calls).toEqual([
    ['a1', true],
    ['a1', false],
  ]);
});
