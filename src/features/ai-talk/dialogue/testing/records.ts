/*
 * Builds complete records for tests, each with plain defaults that the caller overrides by field.
 * The given fields are spread last and replace whole values, so a nested object must be given in
 * full. Ids and times are fixed, which keeps results the same from run to run.
 */
import type {
  ChatDialogueAnalysis,
  ChatDialogueAnalysisOperation,
  ChatDialogueConversation,
  ChatDialogueExecution,
  ChatDialogueMessage,
} from '@orlavo/shared-types/chat';
import type { ChatDialogueState } from '../server/chat-dialogue.service';

/**
 * All records share this moment, so only their sequence or id can put them in order.
 */
const CREATED_AT = '2026-01-01T00:00:00Z';

/** A valid id that is easy to tell from others. */
export const uuid = (number: number): string =>
  `00000000-0000-4000-8000-${number.toString().padStart(12, '0')}`;

/**
 * Comes out as 00000000-0000-4000-8000-000000000001.
 */
export const CONVERSATION_ID = uuid(1);

export const aConversation = (fields: Partial<ChatDialogueConversation> = {}): ChatDialogueConversation => ({
  id: CONVERSATION_ID,
  originalRoleId: 'bazi',
  currentRoleId: 'bazi',
  revision: 1,
  handoffCount: 0,
  title: '',
  profileIds: [],
  createdAt: CREATED_AT,
  lastActivityAt: CREATED_AT,
  hasActivity: false,
  recommendations: [],
  readOnly: false,
  ...fields,
});

/**
 * A conversation at rest: nothing runs, nothing is pending and there are no older pages.
 */
export const aState = (fields: Partial<ChatDialogueState> = {}): ChatDialogueState => ({
  conversation: aConversation(),
  activeAnalysis: null,
  pendingAnalysis: null,
  activeExecution: null,
  timeline: [],
  hasMore: false,
  nextBeforeCursor: null,
  ...fields,
});

/**
 * Odd sequences are questions and even ones answers, and each pair shares a sid: 1 and 2 get
 * uuid(901), 3 and 4 get uuid(902).
 */
export const aMessage = (
  sequence: number,
  fields: Partial<ChatDialogueMessage> = {},
): ChatDialogueMessage => ({
  kind: 'message',
  id: `message-${sequence}`,
  sequence,
  createdAt: CREATED_AT,
  role: sequence % 2 ? 'user' : 'assistant',
  authorRoleId: 'bazi',
  content: `${sequence}`,
  status: 'completed',
  analysisId: null,
  sid: uuid(900 + Math.ceil(sequence / 2)),
  ...fields,
});

/**
 * Still running, so it has no message of its own yet.
 */
export const anExecution = (
  sid: string,
  fields: Partial<ChatDialogueExecution> = {},
): ChatDialogueExecution => ({
  sid,
  analysisId: null,
  authorRoleId: 'bazi',
  turnSequence: 1,
  status: 'running',
  message: 'Will it rain?',
  messageId: null,
  canRegenerate: false,
  paymentRequired: false,
  ...fields,
});

export const anAnalysis = (id: string, fields: Partial<ChatDialogueAnalysis> = {}): ChatDialogueAnalysis => ({
  analysisId: id,
  roleId: 'bazi',
  mode: 'paipan',
  profileIds: ['me'],
  profileNames: ['Lin'],
  timeZone: 'UTC',
  effectiveDate: CREATED_AT,
  expiresAt: '2027-01-01T00:00:00Z',
  status: 'active',
  entitlementStatus: 'not_required',
  ...fields,
});

/**
 * Still preparing, hence without an analysis or a reading.
 */
export const anOperation = (
  operationId: string,
  fields: Partial<ChatDialogueAnalysisOperation> = {},
): ChatDialogueAnalysisOperation => ({
  operationId,
  mode: 'paipan',
  status: 'preparing',
  revision: 1,
  analysis: null,
  readingId: null,
  reading: null,
  retryable: false,
  ...fields,
});
