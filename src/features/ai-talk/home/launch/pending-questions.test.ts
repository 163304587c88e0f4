/*
 * Tests how questions and the way back are handed to the chat, with a mocked profile store that
 * knows the single profile 'mine'. The handoffs live in module state that outlasts a test, so
 * whatever is pending is dropped before each one. The cases cover taking things once, losing a
 * profile and the length of a message.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type ChatLaunchIntent, consumeChatLaunchIntent, setChatLaunchIntent } from './chat-launch-intent';
import {
  buildFortuneInsightAnalysisMessage,
  consumeFortuneInsightChatReturn,
  type FortuneAnalysisLaunch,
  peekFortuneInsightAnalysisLaunch,
  setFortuneInsightChatHandoff,
} from './fortune-insight-handoff';
import { dropPendingQuestions, readPendingQuestions } from './pending-questions';

vi.mock('@/features/user-profile/public/store', () => ({
  useUserProfileStore: { getState: () => ({ profiles: [{ id: 'mine' }] }) },
}));

const intent: ChatLaunchIntent = {
  question: 'What does today ask of me?',
  fortuneMode: 'zodiac',
  profileId: 'mine',
  generationId: '6f1c2a52-4f0d-4a37-9d0e-2f8f7f1f0a11',
  questionIndex: 0,
  createdAt: 1,
};
const analysis: FortuneAnalysisLaunch = {
  profileId: 'mine',
  fortuneMode: 'zodiac',
  period: 'daily',
  overallScore: 80,
  overallStatus: ' good ',
  summary: ' A calm day. ',
};

beforeEach(dropPendingQuestions);

it('gives a question once, and only to somebody who has its profile', () => {
  setChatLaunchIntent(intent);
  expect(() => setChatLaunchIntent({ ...intent, questionIndex: 3 })).toThrow();
  // A refused call must leave the intent where it is, since the next line still gets it. That line
  // also shows that the failed second set didn't replace the first intent.
  expect(consumeChatLaunchIntent({ availableProfileIds: ['another'] })).toBeNull();
  expect(consumeChatLaunchIntent()).toEqual(intent);
  expect(consumeChatLaunchIntent()).toBeNull();
});

it('keeps the way back and the analysis apart', () => {
  setFortuneInsightChatHandoff({ scrollY: -4, analysis });
  expect(consumeFortuneInsightChatReturn()).toEqual({ scrollY: 0 });
  expect(peekFortuneInsightAnalysisLaunch()).toMatchObject({ overallStatus: 'good', summary: 'A calm day.' });
  setFortuneInsightChatHandoff({ scrollY: 7, analysis: { ...analysis, summary: ' ' } });
  expect(peekFortuneInsightAnalysisLaunch()).toBeNull();
});

it('drops what is asked about a profile that is gone', () => {
  const lost = { ...intent, profileId: 'gone' };
  setChatLaunchIntent(lost);
  setFortuneInsightChatHandoff({ scrollY: 0, analysis: { ...analysis, profileId: 'gone' } });
  expect(readPendingQuestions(lost)).toEqual({ fortuneAnalysis: null, profileQuestion: null });
  expect(consumeChatLaunchIntent()).toBeNull();
  // The intent is judged as it is passed in, not looked up in the store, which is empty by now.
  // The same object comes back.
  expect(readPendingQuestions(intent).profileQuestion).toBe(intent);
});

it('cuts a long analysis to what a message may hold', () => {
  const message = buildFortuneInsightAnalysisMessage({ intro: 'Explain', summary: 'abc '.repeat(2000) });
  // 'Explain ' takes 8 characters, which leaves 4992, or 1248 times 'abc '. The cut thus ends in a
  // space, and trimming it gives 4999.
  expect(message).toHaveLength(4999);
  expect(buildFortuneInsightAnalysisMessage({ intro: 'Explain:', summary: ' ' })).toBeNull();
});
