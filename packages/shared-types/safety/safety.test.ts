/*
 * Checks the reports of people and of AI answers, and the fixed flag of an unblock answer. An
 * expected outcome can also be the value that parsing gives, or the issues as pairs of path and
 * message.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  reportAiResponseRequestSchema,
  reportAndBlockUserRequestSchema,
  reportMasterRequestSchema,
  unblockMasterResponseSchema,
} from '.';

describe('reports of people', () => {
  // The reason 'other' passes from a user about a master but not the other way round. The long
  // details have 501 characters, one over the limit.
  checkRecords([
    [
      'blank details are none',
      reportMasterRequestSchema,
      { reasonCode: 'other', details: '  ' },
      { gives: { reasonCode: 'other' } },
    ],
    ['no details', reportMasterRequestSchema, { reasonCode: 'fraud' }, 'accepted'],
    ['long details', reportMasterRequestSchema, { reasonCode: 'fraud', details: 'x'.repeat(501) }, 'refused'],
    ['masters give other reasons', reportAndBlockUserRequestSchema, { reasonCode: 'other' }, 'refused'],
    [
      'an unblock that blocked',
      unblockMasterResponseSchema,
      { blocked: true, interactionState: 'none' },
      'refused',
    ],
  ]);
});

describe('reports of an AI answer', () => {
  const question = { messageId: 'm1', role: 'user', text: 'Will it rain?' };
  // The outer spaces are missing from responseText below, so the accepted row also pins the
  // trimming in the comparison.
  const answer = { messageId: 'm2', role: 'assistant', text: ' It will. ' };
  const report = { messageId: 'm2', responseText: 'It will.', reasonCode: 'spam' };
  // Naming the issue shows that a row fails in the refinement and not on some other field. The
  // cast keeps the pair a tuple, which would otherwise widen to an array of strings.
  const notFound = {
    issues: [
      ['conversation', 'conversation must contain the reported assistant response'] as [string, string],
    ],
  };
  // In the last row the question takes the id m2 and stands first. The right answer follows under
  // the same id but isn't reached.
  checkRecords([
    ['without its conversation', reportAiResponseRequestSchema, report, 'accepted'],
    [
      'in its conversation',
      reportAiResponseRequestSchema,
      { ...report, conversation: [question, answer] },
      'accepted',
    ],
    ['in another one', reportAiResponseRequestSchema, { ...report, conversation: [question] }, notFound],
    [
      'under the id of a question',
      reportAiResponseRequestSchema,
      { ...report, conversation: [{ ...question, messageId: 'm2' }, answer] },
      notFound,
    ],
  ]);
});
