import { expect, it } from 'vitest';
import { aConversation, anOperation, aState } from '../../../dialogue/testing/records';
import { takesQuestions, whyNotAsk } from './why-not-ask';

type Facts = Parameters<typeof whyNotAsk>[0];

const SESSION: Facts['session'] = {
  state: aState(),
  pendingAnalysis: null,
  isPreparing: false,
  hasPendingPreparation: false,
  isStreaming: false,
  isExecutionUnresolved: false,
};

const cards = (status: 'preparing' | 'awaiting_draw'): Partial<Facts['session']> => ({
  hasPendingPreparation: true,
  pendingAnalysis: anOperation('draw', { mode: 'tarot-reading', status }),
});

it.each<[string, Partial<Facts>, Partial<Facts['session']>, ReturnType<typeof whyNotAsk>, boolean]>([
  ['nothing is under way', {}, {}, null, true],
  ['the history isn’t there yet', {}, { state: undefined }, 'loading', false],
  ['nobody is known yet', { haveAgents: false, agent: undefined }, {}, 'loading', false],
  ['the character is away', { agent: undefined }, {}, 'agentUnavailable', false],
  [
    'the conversation is closed',
    { agent: undefined },
    { state: aState({ conversation: aConversation({ readOnly: true }) }) },
    'readOnly',
    false,
  ],
  ['another takes over', { handoff: { phase: 'verifying' } }, { isStreaming: true }, 'handingOver', true],
  ['a chart is being computed', {}, { hasPendingPreparation: true }, 'preparing', true],
  ['the cards are being shuffled', {}, cards('preparing'), 'preparing', true],
  ['the cards wait to be drawn', {}, cards('awaiting_draw'), null, true],
  ['an answer is being written', {}, { isStreaming: true, isExecutionUnresolved: true }, 'answering', true],
  ['an answer got lost', {}, { isExecutionUnresolved: true }, 'unresolved', true],
])('knows whether a question can be asked while %s', (_, facts, session, whyNot, isOpen) => {
  const found = whyNotAsk({
    hasConversation: true,
    haveAgents: true,
    agent: { availability: 'available' },
    handoff: { phase: 'idle' },
    ...facts,
    session: { ...SESSION, ...session },
  });
  expect(found).toBe(whyNot);
  expect(takesQuestions(found)).toBe(isOpen);
});
