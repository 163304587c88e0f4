/*
 * Runs a hand-off as a small state machine whose view lives in a store that the screen can watch.
 * A choice goes through 'submitting' and 'responding' back to 'idle'; when the call breaks off,
 * the server is asked for the outcome under the same operation id. The last request, the running
 * flag and the open flag are shared by the functions inside createChatHandoff, so each
 * conversation needs an instance of its own.
 */
import type {
  ChatDialogueConversation,
  ChatDialogueSseEvent,
  ChatTalkHandoffRequest,
} from '@orlavo/shared-types/chat';
import { createStore } from 'zustand/vanilla';
import { getDeviceTimeZone } from '@/core/time/device-time-zone';
import type { getChatTalkHandoff } from '../server/chat-talk.service';

type TargetRoleId = ChatTalkHandoffRequest['targetRoleId'];

/** What the screen hands in; it may change while a hand-off runs. */
export interface HandoffInputs {
  conversation: ChatDialogueConversation | undefined;
  execute: (request: ChatTalkHandoffRequest, onEvent: (event: ChatDialogueSseEvent) => void) => Promise<void>;
  onConversation: (conversation: ChatDialogueConversation) => void;
}

export interface HandoffView {
  phase: 'idle' | 'submitting' | 'responding' | 'verifying' | 'error';
  pendingTargetRoleId: TargetRoleId | null;
  errorCode: string | null;
}

interface HandoffSetup {
  /**
   * Called afresh at each use, so a record or callback that has changed during the run is picked
   * up.
   */
  getInputs: () => HandoffInputs;
  getHandoff: typeof getChatTalkHandoff;
  newId: () => string;
}

/** Hands one conversation over to a recommended character, which can happen once in its life. */
export function createChatHandoff({ getInputs, getHandoff, newId }: HandoffSetup) {
  const store = createStore<HandoffView>(() => ({
    phase: 'idle',
    pendingTargetRoleId: null,
    errorCode: null,
  }));
  // Kept after the call has ended, since both verifying and repeating a choice need its
  // operationId.
  let lastRequest: ChatTalkHandoffRequest | null = null;
  let isRunning = false;
  let isOpen = true;

  function show(change: Partial<HandoffView>) {
    if (isOpen) store.setState(change);
  }

  /** Asks the server what became of the last request. */
  async function verifyPendingOperation(): Promise<void> {
    const { conversation, onConversation } = getInputs();
    if (!lastRequest || !conversation) return;
    show({ phase: 'verifying' });
    try {
      const answer = await getHandoff(conversation.id, lastRequest.operationId);
      if (!isOpen) return;
      onConversation(answer.conversation);
      // Either sign is enough. If neither is there, the phase becomes 'error', which lets the user
      // choose again.
      const isHandedOver = answer.handoff !== null || answer.conversation.handoffCount === 1;
      show({ phase: isHandedOver ? 'idle' : 'error' });
    } catch {
      // The phase stays 'verifying', which makes selectRecommendation refuse new choices until a
      // later verifyPendingOperation gets an answer.
      show({ errorCode: 'CONVERSATION_CHANGED' });
    }
  }

  function makeRequest(
    { revision }: ChatDialogueConversation,
    choice: Pick<ChatTalkHandoffRequest, 'recommendationId' | 'targetRoleId' | 'locale'>,
  ): ChatTalkHandoffRequest {
    // A repeat takes over the id, locale and time zone of the last request and renews just the
    // revision: sent first with revision 1 and repeated at revision 4, it differs in
    // expectedRevision alone.
    const isSameChoice =
      lastRequest?.recommendationId === choice.recommendationId &&
      lastRequest.targetRoleId === choice.targetRoleId;
    // The same choice is the same operation, which the server carries out once.
    if (isSameChoice && lastRequest) return { ...lastRequest, expectedRevision: revision };
    return { ...choice, operationId: newId(), expectedRevision: revision, timeZone: getDeviceTimeZone() };
  }

  return {
    store,
    verifyPendingOperation,

    async selectRecommendation(
      recommendationId: string,
      targetRoleId: TargetRoleId,
      locale: string,
    ): Promise<void> {
      const { conversation, execute } = getInputs();
      if (
        isRunning ||
        !conversation ||
        conversation.handoffCount === 1 ||
        store.getState().phase === 'verifying'
      )
        return;
      // Set before the first await, so a second tap in the same moment already finds it true.
      isRunning = true;
      lastRequest = makeRequest(conversation, { recommendationId, targetRoleId, locale });
      show({ phase: 'submitting', errorCode: null, pendingTargetRoleId: targetRoleId });
      let hasFailed = false;

      try {
        await execute(lastRequest, (event) => {
          if (!isOpen) return;
          if (event.event === 'conversation') {
            // The record goes out before the phase changes, so whoever reacts to 'responding' can
            // already find the new conversation.
            getInputs().onConversation(event.data.conversation);
            show({ phase: 'responding' });
          }
          if (event.event === 'error') {
            // An error event doesn't make execute reject, so this flag keeps the line after the
            // call from turning 'error' into 'idle'.
            hasFailed = true;
            show({ phase: 'error', errorCode: event.data.errorCode });
          }
        });
        if (!hasFailed) show({ phase: 'idle' });
      } catch {
        // A rejected call leaves open whether the server has acted, so the outcome is looked up
        // instead of being shown as a failure.
        if (isOpen) await verifyPendingOperation();
      }
      isRunning = false;
      show({ pendingTargetRoleId: null });
    },

    /** What still arrives for this conversation is ignored from now on. */
    open() {
      // The function returned here closes the hand-off, which fits the cleanup of an effect.
      // Closing doesn't stop a running call; it just keeps its events and results from the store
      // and the screen, and opening again lets them through.
      isOpen = true;
      return () => {
        isOpen = false;
      };
    },
  };
}
