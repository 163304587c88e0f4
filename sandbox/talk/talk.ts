import type {
  ChatDialogueAnalysis,
  ChatDialogueAnalysisCreateRequest,
  ChatDialogueAnalysisOperation,
  ChatDialogueConversation,
  ChatDialogueCreateConversationRequest,
  ChatDialogueExecution,
  ChatDialogueStateQuery,
  ChatDialogueStateResponse,
  ChatDialogueTimelineItem,
} from '@orlavo/shared-types/chat';
import type { Clock } from '../clock';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import type { Answer } from './characters/answer';
import type { EventLog } from './event-log';
import { TalkRefusal } from './refusal';
import type { AnalysisScript } from './scripts';

/** One conversation with the characters. */
export interface Talk {
  ownerId: string;
  clock: Clock;
  conversation: ChatDialogueConversation;
  timeline: ChatDialogueTimelineItem[];
  /** Every answer that was asked for, by its sid; the newest comes last. */
  turns: Map<string, Turn>;
  /** Every analysis that was asked for, by its operation id; the newest comes last. */
  operations: Map<string, Operation>;
  activeAnalysis: ChatDialogueAnalysis | null;
}

export interface Turn {
  execution: ChatDialogueExecution;
  log: EventLog<TurnEvent>;
  /** The whole answer, as soon as the character knows it. */
  answer?: Answer;
}

/** What happened in a turn, without the ids that every event carries. */
export interface TurnEvent {
  event: string;
  data?: object;
}

export interface Operation {
  record: ChatDialogueAnalysisOperation;
  request: ChatDialogueAnalysisCreateRequest;
  script: AnalysisScript;
  /** What it takes from the account's readings. No client names it, so that one reading can't pay for two. */
  usageId: string;
  /** The latest draw of cards. */
  drawId?: string;
  /** Ends when the server has done its part. */
  work?: Promise<void>;
}

/** By id. A deleted talk leaves null behind. */
const talks = shelf(() => new Map<string, Talk | null>());

const newestIn = <T>(map: Map<string, T>): T | undefined => [...map.values()].at(-1);

export function startTalk(
  store: Store,
  owner: Person,
  { conversationId, initialRoleId }: ChatDialogueCreateConversationRequest,
): Talk {
  if (store.get(talks).has(conversationId)) return findTalk(store, owner, conversationId);
  const now = store.clock.iso();
  const talk: Talk = {
    ownerId: owner.id,
    clock: store.clock,
    conversation: {
      id: conversationId,
      originalRoleId: initialRoleId,
      currentRoleId: initialRoleId,
      revision: 1,
      handoffCount: 0,
      title: '',
      profileIds: [],
      createdAt: now,
      lastActivityAt: now,
      hasActivity: false,
      recommendations: [],
      readOnly: false,
    },
    timeline: [],
    turns: new Map(),
    operations: new Map(),
    activeAnalysis: null,
  };
  store.get(talks).set(conversationId, talk);
  return talk;
}

export function findTalk(store: Store, { id }: Person, conversationId: string): Talk {
  const talk = store.get(talks).get(conversationId);
  if (talk === null) throw new TalkRefusal('CONVERSATION_DELETED');
  if (talk?.ownerId !== id) throw new TalkRefusal('CONVERSATION_NOT_FOUND');
  return talk;
}

/** The talks of one person, the latest first. */
export const talksOf = (store: Store, { id }: Person): Talk[] =>
  [...store.get(talks).values()]
    .filter((talk) => talk !== null)
    .filter(({ ownerId }) => ownerId === id)
    .reverse()
    .sort((one, other) => other.conversation.lastActivityAt.localeCompare(one.conversation.lastActivityAt));

/** May be repeated. */
export function deleteTalk(store: Store, owner: Person, conversationId: string) {
  if (store.get(talks).get(conversationId) === null) return;
  findTalk(store, owner, conversationId);
  store.get(talks).set(conversationId, null);
}

/** Every change of a conversation raises its revision. */
export function changeTalk({ conversation, clock }: Talk, changes: Partial<ChatDialogueConversation> = {}) {
  Object.assign(conversation, changes, {
    revision: conversation.revision + 1,
    lastActivityAt: clock.iso(),
  });
}

type NewItem<Item = ChatDialogueTimelineItem> = Item extends unknown
  ? Omit<Item, 'sequence' | 'createdAt'>
  : never;

export function addToTimeline<Item extends NewItem>({ timeline, clock }: Talk, item: Item) {
  const added = { ...item, sequence: timeline.length + 1, createdAt: clock.iso() };
  timeline.push(added as unknown as ChatDialogueTimelineItem);
  return added;
}

export const isBusy = ({ status }: ChatDialogueExecution) =>
  status === 'accepted' || status === 'running' || status === 'unknown';

export const isSettled = ({ status }: ChatDialogueAnalysisOperation) =>
  status === 'ready' || status === 'failed' || status === 'cancelled';

export const latestTurn = ({ turns }: Talk) => newestIn(turns);
export const latestOperation = ({ operations }: Talk) => newestIn(operations);

export const isExpired = ({ clock }: Talk, { expiresAt }: ChatDialogueAnalysis) => expiresAt <= clock.iso();

/** An operation is never older than the conversation that the client has seen. */
export const describeOperation = ({ conversation }: Talk, { record }: Operation) => ({
  ...record,
  revision: conversation.revision,
});

export function describeTalk(
  talk: Talk,
  { beforeCursor, limit }: ChatDialogueStateQuery,
): ChatDialogueStateResponse {
  const end = beforeCursor ? Number(beforeCursor) : Number.POSITIVE_INFINITY;
  const earlier = talk.timeline.filter(({ sequence }) => sequence < end);
  const timeline = earlier.slice(-limit);
  const hasMore = earlier.length > timeline.length;
  const operation = latestOperation(talk);
  const { activeAnalysis } = talk;
  return {
    conversation: talk.conversation,
    activeAnalysis:
      activeAnalysis && isExpired(talk, activeAnalysis)
        ? { ...activeAnalysis, status: 'expired' }
        : activeAnalysis,
    pendingAnalysis: operation ? describeOperation(talk, operation) : null,
    activeExecution: latestTurn(talk)?.execution ?? null,
    timeline,
    hasMore,
    nextBeforeCursor: hasMore ? String(timeline[0]?.sequence) : null,
  };
}
