import type { ChatDialogueSseEvent } from '@orlavo/shared-types/chat';
import { ChatDialogueError } from '../chat-dialogue-error';

const NEEDS_ACCEPTED_TURN: readonly ChatDialogueSseEvent['event'][] = [
  'text',
  'completion',
  'sources',
  'thinking',
];

interface ExpectedTurn {
  conversationId: string;
  /** Unknown for a hand-off, whose first event names it. */
  sid?: string;
  /** Undefined when the request didn't name an analysis. */
  analysisId?: string | null;
}

/**
 * Holds the events of one answer to their order: an "error" at any time, or the accepted turn, its text,
 * one completion and "done".
 */
export function createDialogueStreamOrder({ conversationId, sid, analysisId }: ExpectedTurn) {
  let turn: string | undefined;
  let isCompleted = false;
  let isOver = false;

  function isInOrder({ event, data }: ChatDialogueSseEvent): boolean {
    if (isOver || data.conversationId !== conversationId) return false;
    if (sid !== undefined && data.sid !== sid) return false;
    sid = data.sid;
    if (isCompleted && event !== 'done') return false;
    if (!turn && NEEDS_ACCEPTED_TURN.includes(event)) return false;

    if (event === 'conversation') {
      const accepted = JSON.stringify([
        data.messageId,
        data.analysisId,
        data.authorRoleId,
        data.turnSequence,
      ]);
      if (turn && turn !== accepted) return false;
      if (analysisId !== undefined && data.analysisId !== analysisId) return false;
      turn = accepted;
    }
    if (event === 'completion') {
      if (!data.fullText.trim()) return false;
      isCompleted = true;
    }
    if (event === 'done' && !isCompleted) return false;
    isOver = event === 'done' || event === 'error';
    return true;
  }

  return {
    isOver: () => isOver,
    check(event: ChatDialogueSseEvent) {
      if (!isInOrder(event)) throw new ChatDialogueError('PROTOCOL_ERROR');
    },
  };
}
