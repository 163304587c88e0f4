/*
 * Turns route parameters and pending questions into at most one launch per run, while the page is
 * in focus. One focus effect tells the launcher when the page arrives and leaves. The other first
 * handles a request to switch character, then one for the history, and at last asks the decision
 * function whether a conversation should start. Parameters that were acted on are cleared from the
 * route, which runs the effect again with what remains.
 */
import type { ChatAgent } from '@orlavo/shared-types/chat';
import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { firstParam } from '@/core/route-params';
import { useUserId } from '@/store/auth.store';
import { useChatLaunchIntentStore } from './chat-launch-intent';
import { createLaunchDecision } from './create-launch-decision';
import type { TalkLauncher } from './create-talk-launcher';
import { dropPendingQuestions, readPendingQuestions } from './pending-questions';
import { toRoleId } from './talk-launch';
import { useChatTalkPreferences } from './talk-preferences';

interface LaunchOnFocusOptions {
  isDirect: boolean;
  launcher: TalkLauncher;
  agents: readonly ChatAgent[] | undefined;
  setHistoryOpen: (isOpen: boolean) => void;
}

/** Does what the page was opened for, whenever it comes into view and whenever something new arrives there. */
export function useLaunchOnFocus({ isDirect, launcher, agents, setHistoryOpen }: LaunchOnFocusOptions) {
  const params = useLocalSearchParams();
  const initialPrompt = firstParam(params.initialPrompt);
  const entryToken = firstParam(params.entryToken);
  const initialRoleId = firstParam(params.initialRoleId);
  const isHistoryAsked = firstParam(params.history) === '1';
  const isDirectFirst = firstParam(params.newConversation) === '1';
  const launchRoleId = toRoleId(firstParam(params.launchRoleId));

  const userId = useUserId();
  const intent = useChatLaunchIntentStore((state) => state.intent);
  const selectedRoleId = useChatTalkPreferences((state) => state.selectedRoleId);
  // On a direct page the role from the route wins over the last chosen one. An unknown role parses
  // to undefined and falls back in the same way.
  const directRoleId = isDirect ? (launchRoleId ?? selectedRoleId) : undefined;
  // Made once per mount, so the same function serves each run and, as a dependency, never triggers
  // the effect itself.
  const [decide] = useState(createLaunchDecision);
  const lastInitialRoleId = useRef<string>(undefined);

  // Kept apart from the effect below so that a changed parameter or intent doesn't make the
  // launcher leave and arrive again.
  useFocusEffect(
    useCallback(() => {
      if (userId) launcher.arrive();
      return () => {
        lastInitialRoleId.current = undefined;
        launcher.leave();
      };
    }, [launcher, userId]),
  );

  useFocusEffect(
    useCallback(() => {
      if (!isDirect && initialRoleId !== undefined) {
        // The effect may run again before the cleared parameter arrives, and the same role must
        // not reset everything twice. Once it's undefined, the line further down forgets the role,
        // so it can be asked for again.
        if (initialRoleId === lastInitialRoleId.current) return;
        lastInitialRoleId.current = initialRoleId;
        launcher.reset();
        dropPendingQuestions();
        setHistoryOpen(false);
        const roleId = toRoleId(initialRoleId);
        if (roleId) useChatTalkPreferences.getState().setSelectedRoleId(roleId);
        router.setParams({
          initialRoleId: undefined,
          initialPrompt: undefined,
          entryToken: undefined,
          history: undefined,
        });
        return;
      }
      lastInitialRoleId.current = undefined;
      if (isHistoryAsked) {
        setHistoryOpen(true);
        router.setParams({ history: undefined });
      }
      // The history opens even without a user or a catalog. A launch waits for both, and their
      // arrival runs the effect again.
      if (!userId || !agents) return;

      const start = decide({
        initialPrompt,
        entryToken,
        directRoleId,
        isDirectFirst,
        isDirectTried: launcher.hasPendingCreation(),
        ...readPendingQuestions(intent),
      });
      if (start) void launcher.start(start.roleId, start.launch);
    }, [
      isDirect,
      launcher,
      decide,
      setHistoryOpen,
      userId,
      agents,
      intent,
      initialRoleId,
      isHistoryAsked,
      initialPrompt,
      entryToken,
      directRoleId,
      isDirectFirst,
    ]),
  );
  return { launchRoleId: directRoleId ?? selectedRoleId };
}
