/*
 * Checks the chat schemas by running tables of sample records through them. Each row passed to
 * `checkRecords` holds a label, a schema, an input and the outcome: accepted, refused, refused
 * with given issues as path and message pairs, or parsed into a given value. Each `describe` block
 * first builds valid base records, and the rows then spread them and change a field or two, so a
 * refusal points at the rule under test. The issue texts must match the schemas' messages word for
 * word.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  chatAgentCatalogResponseSchema,
  chatDialogueConversationSchema,
  chatDialogueMessageSchema,
  chatDialogueSendRequestSchema,
  chatDialogueSseEventSchema,
  chatRoleRecommendationSchema,
  chatTalkConversationListQuerySchema,
  chatTalkMessageSchema,
} from '.';

/**
 * One UUID serves for every id, since none of the rules tested here compares one id with another.
 */
const id = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';
const now = '2026-01-01T00:00:00Z';

describe('characters', () => {
  const agent = {
    name: 'Vere',
    subtitle: '',
    detailSubtitle: '',
    description: '',
    avatar: null,
    greeting: 'Hello',
    recommendedQuestions: [],
    availability: 'available',
  };
  // The order matters: the catalogue is accepted only as orlavo, tarot, vedic, zodiac, bazi.
  const agents = ['orlavo', 'tarot', 'vedic', 'zodiac', 'bazi'].map((roleId) => ({ ...agent, roleId }));
  // A valid open proposal: the source is not among the candidates, the targets differ, and
  // `selectedRoleId` is absent as the status `available` demands.
  const recommendation = {
    id,
    conversationId: id,
    sourceRoleId: 'orlavo',
    anchorMessageId: 'm1',
    originTurnId: id,
    candidates: [{ targetRoleId: 'tarot' }, { targetRoleId: 'bazi' }],
    status: 'available',
  };
  // `toReversed` returns a copy, so the accepted row keeps the right order. Proposing `orlavo`
  // already fails the enum of professionals. Choosing `vedic` breaks two rules at once, because it
  // is not among tarot and bazi and the status is still `available`, so both issues are expected,
  // in the order of the refinements.
  checkRecords([
    ['in their order', chatAgentCatalogResponseSchema, { revision: '1', agents }, 'accepted'],
    [
      'in another order',
      chatAgentCatalogResponseSchema,
      { revision: '1', agents: agents.toReversed() },
      { issues: [['agents', 'Catalogue must contain the five roles in routing order']] },
    ],
    ['a proposal', chatRoleRecommendationSchema, recommendation, 'accepted'],
    [
      'the house character is never proposed',
      chatRoleRecommendationSchema,
      { ...recommendation, candidates: [{ targetRoleId: 'orlavo' }] },
      'refused',
    ],
    [
      'twice the same',
      chatRoleRecommendationSchema,
      { ...recommendation, candidates: [{ targetRoleId: 'bazi' }, { targetRoleId: 'bazi' }] },
      { issues: [['candidates', 'Recommendation targets must be distinct']] },
    ],
    [
      'a choice that was not offered',
      chatRoleRecommendationSchema,
      { ...recommendation, selectedRoleId: 'vedic' },
      {
        issues: [
          ['selectedRoleId', 'Selection must belong to recommendation'],
          ['status', 'Selected status requires selected role'],
        ],
      },
    ],
  ]);
});

describe('conversations', () => {
  // Not handed over: the count is 0, both roles are equal and there is no `handoff` key.
  const conversation = {
    id,
    originalRoleId: 'orlavo',
    currentRoleId: 'orlavo',
    revision: 0,
    handoffCount: 0,
    title: '',
    profileIds: [],
    createdAt: now,
    lastActivityAt: now,
    hasActivity: false,
    recommendations: [],
    readOnly: false,
  };
  const handoff = {
    operationId: id,
    recommendationId: id,
    sourceRoleId: 'orlavo',
    targetRoleId: 'tarot',
    committedAt: now,
    replySid: id,
    replyStatus: 'completed',
  };
  // The count, the current role and the hand-off have to change together. Here 1, `tarot` and a
  // hand-off from `orlavo` to `tarot` agree; the rows below break one of these links at a time.
  const transferred = { ...conversation, handoffCount: 1, currentRoleId: 'tarot', handoff };
  // Status `incomplete` exists only in the dialogue schema, and `analysisId` is left out, so the
  // same record also serves for the older message schema, which refuses it.
  const message = {
    id: 'm1',
    sequence: 1,
    createdAt: now,
    kind: 'message',
    role: 'assistant',
    authorRoleId: 'orlavo',
    content: 'It de',
    status: 'incomplete',
  };
  // The rows with `gives` check the parsed value as well as acceptance: a title query of two
  // blanks becomes an empty string, the text '5' becomes the number 5, ' Hi ' loses its blanks,
  // and an absent `deepThinking` becomes false.
  checkRecords([
    ['a new one', chatDialogueConversationSchema, conversation, 'accepted'],
    ['handed over', chatDialogueConversationSchema, transferred, 'accepted'],
    [
      'with another character but no hand-off',
      chatDialogueConversationSchema,
      { ...conversation, currentRoleId: 'tarot' },
      { issues: [['handoffCount', 'Untransferred conversation must retain original role']] },
    ],
    [
      'handed to somebody else',
      chatDialogueConversationSchema,
      { ...transferred, currentRoleId: 'bazi' },
      { issues: [['handoff', 'Transferred conversation must identify its handoff']] },
    ],
    [
      'a search',
      chatTalkConversationListQuerySchema,
      { titleQuery: '  ', limit: '5' },
      { gives: { titleQuery: '', limit: 5 } },
    ],
    [
      'a cut answer',
      chatDialogueMessageSchema,
      { ...message, analysisId: null, finishReason: 'length' },
      'accepted',
    ],
    [
      'a cut answer that ended by itself',
      chatDialogueMessageSchema,
      { ...message, analysisId: null, finishReason: 'stop' },
      { issues: [['finishReason', 'Incomplete message requires the length finish reason']] },
    ],
    ['older records know no cut answers', chatTalkMessageSchema, message, 'refused'],
    [
      'a question',
      chatDialogueSendRequestSchema,
      { sid: id, expectedRevision: 0, message: ' Hi ', locale: 'en', timeZone: 'UTC', analysisId: null },
      {
        gives: {
          sid: id,
          expectedRevision: 0,
          message: 'Hi',
          locale: 'en',
          timeZone: 'UTC',
          analysisId: null,
          deepThinking: false,
        },
      },
    ],
  ]);
});

describe('streamed answers', () => {
  const answer = { conversationId: id, sid: id };
  // Leaving out `errorCode` gives the key the value undefined, which the optional field accepts
  // and the completion rule counts as no code.
  const completion = (status: string, finishReason: string, errorCode?: string) => ({
    event: 'completion',
    data: { ...answer, fullText: 'Yes', status, finishReason, errorCode },
  });
  // The path is `data` as a whole because the rule compares several of its fields. The assertion
  // keeps the pair a tuple, where inference would widen it to an array of strings.
  const mismatch = {
    issues: [['data', 'Completion status must match model finish reason'] as [string, string]],
  };
  // Lacks `errorCode`, which each error row adds for itself.
  const failure = { ...answer, errorMessage: 'No', retryable: true, requestId: 'r1' };
  // An empty piece of text is valid, but `done` takes nothing beyond the two ids, so the
  // additional `at` is refused. The two mismatch rows fail for different reasons: the first has no
  // error code for a cut answer, the second pairs `completed` with `length`.
  checkRecords([
    [
      'a piece of text',
      chatDialogueSseEventSchema,
      { event: 'text', data: { ...answer, content: '' } },
      'accepted',
    ],
    [
      'done with more',
      chatDialogueSseEventSchema,
      { event: 'done', data: { ...answer, at: now } },
      'refused',
    ],
    ['complete', chatDialogueSseEventSchema, completion('completed', 'stop'), 'accepted'],
    [
      'cut',
      chatDialogueSseEventSchema,
      completion('incomplete', 'length', 'OUTPUT_LIMIT_REACHED'),
      'accepted',
    ],
    ['cut without its code', chatDialogueSseEventSchema, completion('incomplete', 'length'), mismatch],
    ['complete but cut', chatDialogueSseEventSchema, completion('completed', 'length'), mismatch],
    [
      'a failure',
      chatDialogueSseEventSchema,
      { event: 'error', data: { ...failure, errorCode: 'TIMEOUT' } },
      'accepted',
    ],
    [
      'a cut is no failure',
      chatDialogueSseEventSchema,
      { event: 'error', data: { ...failure, errorCode: 'OUTPUT_LIMIT_REACHED' } },
      { issues: [['data.errorCode', 'Output limit must be reported as a partial completion']] },
    ],
  ]);
});
