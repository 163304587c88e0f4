import type { ChatDialogueMessage, ChatDialogueTimelineItem } from '@orlavo/shared-types/chat';
import { keepSameList } from '../same-content';

type Timeline = readonly ChatDialogueTimelineItem[];

/** A local bubble of a turn that the server's timeline doesn't show yet. */
export type TransientMessage = ChatDialogueMessage & { sid: string };
type Transients = readonly TransientMessage[];

/** Beyond every number that the server gives, so that new turns stand at the end. */
const FIRST_LOCAL_SEQUENCE = 2 ** 52;

let turnCount = 0;

/** The places of a new turn's question and answer: behind those of all turns before it. */
export function nextTurnSequences(): { question: number; answer: number } {
  turnCount += 1;
  const question = FIRST_LOCAL_SEQUENCE + 2 * turnCount;
  return { question, answer: question + 1 };
}

export const localMessageId = (role: ChatDialogueMessage['role'], sid: string): string => `${role}:${sid}`;

/** Null once the server's timeline shows the message itself. */
export function reconcileDialogueTransient(
  transient: TransientMessage | null | undefined,
  timeline: Timeline,
): TransientMessage | null {
  if (!transient) return null;
  const { role, sid, analysisId, status } = transient;
  // Not by its id: the local one gives way to the server's only when the turn is accepted.
  const isTakenOver = timeline.some(
    (item) =>
      item.kind === 'message' &&
      // A broken answer may go on at the server, whose copy then grows with every look at it.
      (item.status !== 'streaming' || status === 'failed') &&
      item.role === role &&
      item.sid === sid &&
      item.analysisId === analysisId,
  );
  return isTakenOver ? null : transient;
}

/** What is left of the local bubbles beside a new timeline. */
export function retireTransients(transients: Transients, timeline: Timeline): Transients {
  const left = transients.flatMap((transient) => {
    const kept = reconcileDialogueTransient(transient, timeline);
    return kept ? [standByItsQuestion(kept, timeline)] : [];
  });
  return keepSameList(transients, left);
}

// An answer that only this device knows, such as a broken one, would else stay below all later turns.
function standByItsQuestion(transient: TransientMessage, timeline: Timeline): TransientMessage {
  const question = timeline.findLast((item) => isOfTurn(item, transient.sid));
  if (transient.role === 'user' || !question) return transient;
  const sequence = question.sequence + 0.5;
  return sequence === transient.sequence ? transient : { ...transient, sequence };
}

export function isOfTurn(item: ChatDialogueTimelineItem, sid: string): boolean {
  if (item.kind === 'message') return item.sid === sid;
  return item.kind !== 'recommendation' && item.handoff.replySid === sid;
}
