/*
 * Ties a dialogue session to the life of a React component. One session is made for each pair of
 * conversation and user, opened after the render and closed when it is replaced or the component
 * goes. The component draws the session's view, while the growing messages have a subscription of
 * their own.
 */
import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { newUuid } from '@/platform/ids';
import { captureAuthGeneration } from '@/services/auth';
import { useUserId } from '@/store/auth.store';
import { createAdjustQuestionCompletionTracker } from './question-completion-tracker';
import { newComposerDraft } from './session/composer';
import { createConversationService } from './session/conversation-service';
import { createDialogueSession } from './session/create-dialogue-session';
import type { ChatDialogueSession, DialogueSettings } from './session/types';

interface DialogueInputs extends Omit<DialogueSettings, 'deepThinking'> {
  conversationId: string;
  deepThinking?: boolean;
}

/** The conversation as a screen shows it, with everything that can be done there. */
export function useChatDialogueSession({
  conversationId,
  locale,
  onConversation,
  deepThinking = false,
}: DialogueInputs): ChatDialogueSession {
  const userId = useUserId();
  // Kept outside the session, so the same draft object is handed on when the conversation or user
  // changes.
  const [draft] = useState(newComposerDraft);
  // The session reads its settings through this ref. A new locale or callback thus reaches it
  // without building a new session, which would drop the running one.
  const settings = useRef<DialogueSettings>({ locale, deepThinking, onConversation });
  useEffect(() => {
    settings.current = { locale, deepThinking, onConversation };
  }, [locale, deepThinking, onConversation]);

  const session = useMemo(
    () =>
      createDialogueSession({
        conversationId,
        userId,
        draft,
        getSettings: () => settings.current,
        service: createConversationService(conversationId),
        queryClient,
        clock: systemClock,
        newId: newUuid,
        captureAuthGeneration,
        createCompletionTracker: createAdjustQuestionCompletionTracker,
      }),
    [conversationId, userId, draft],
  );
  // Returns what `open()` gives back, so React closes the old session before it opens the next.
  useEffect(() => session.open(), [session]);
  // `getView` must return the same object until something changes, or React would render again
  // without end.
  return useSyncExternalStore(session.subscribe, session.getView);
}

/** The messages as an answer grows, for the part of the screen that shows them. */
export const useLiveMessages = ({ liveMessages }: Pick<ChatDialogueSession, 'liveMessages'>) =>
  useSyncExternalStore(liveMessages.subscribe, liveMessages.get);
