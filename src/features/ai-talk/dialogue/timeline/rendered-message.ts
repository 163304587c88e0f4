/*
 * Turns timeline items into the bubbles that a screen draws, and remembers the result for each
 * item object. Since merging keeps unchanged items as the same objects, their bubbles stay the
 * same too, and only changed items get new ones.
 */
import type { ChatDialogueMessage, ChatDialogueTimelineItem, ChatRoleId } from '@orlavo/shared-types/chat';

/** One bubble of the conversation. */
export interface RenderedMessage {
  id: string;
  role: 'user' | 'assistant';
  text: string;
  status: 'thinking' | 'completed' | 'incomplete' | 'error' | 'cancelled' | 'stopped';
  /** What was done for an answer, oldest first. */
  progressMessages?: readonly string[];
  sid?: string;
  analysisId?: string | null;
  authorRoleId?: ChatRoleId;
  /**
   * Milliseconds, parsed from the server's text. Hand-off bubbles leave it out.
   */
  createdAt?: number;
  tarotReading?: ChatDialogueMessage['reading'];
  sources?: ChatDialogueMessage['sources'];
  handoffEvent?: { kind: 'selection' | 'joined'; targetRoleId: ChatRoleId };
}

/**
 * The Record type demands an entry for each server status. None of them leads to `stopped`.
 */
const STATUSES: Record<ChatDialogueMessage['status'], RenderedMessage['status']> = {
  streaming: 'thinking',
  completed: 'completed',
  incomplete: 'incomplete',
  failed: 'error',
  timed_out: 'error',
  cancelled: 'cancelled',
};

/**
 * Weak keys let a bubble go together with its item. Items must not be changed in place, or the old
 * bubble would still be found.
 */
const bubbles = new WeakMap<ChatDialogueTimelineItem, RenderedMessage[]>();

/** The bubble of a timeline item, the same one for the same item. Recommendations have none. */
export function toRenderedMessage(item: ChatDialogueTimelineItem): RenderedMessage[] {
  const known = bubbles.get(item);
  if (known) return known;
  const made = makeBubble(item);
  bubbles.set(item, made);
  return made;
}

/**
 * Returns a list of none or one, so that callers can flatten the results.
 */
function makeBubble(item: ChatDialogueTimelineItem): RenderedMessage[] {
  if (item.kind === 'recommendation') return [];
  if (item.kind === 'message') {
    const { id, sid, analysisId, role, authorRoleId, content, createdAt, reading, sources, status } = item;
    return [
      {
        id,
        sid,
        analysisId,
        role,
        authorRoleId,
        text: content,
        createdAt: Date.parse(createdAt),
        tarotReading: reading,
        sources,
        status: STATUSES[status],
      },
    ];
  }
  // A selection is shown as the user's doing, the other hand-off item as the assistant's. Both
  // carry an event in place of text.
  const isSelection = item.kind === 'handoff_selection';
  return [
    {
      id: item.id,
      role: isSelection ? 'user' : 'assistant',
      text: '',
      status: 'completed',
      handoffEvent: {
        kind: isSelection ? 'selection' : 'joined',
        targetRoleId: item.handoff.targetRoleId,
      },
    },
  ];
}
