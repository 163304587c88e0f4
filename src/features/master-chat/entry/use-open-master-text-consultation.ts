/*
 * Finds out whether the user has a running consultation with a master and navigates by the answer.
 * A running one leads to its room, or to the call page if voice was asked for; otherwise the
 * consult page opens with the given options as params. One opening runs at a time, and
 * `openingMasterId` tells which master it is for.
 */
import { router, useNavigation } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { behaviorNavigation } from '@/core/analytics';
import { appI18n } from '@/i18n';
import { getUserId, useUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { handOverPreConsult, resolveMasterTextConsultationEntry } from './master-chat-entry.service';
import { roomRouteOf } from './room-route';

interface OpenTextConsultationOptions {
  masterId: string;
  initialMode?: 'text' | 'voice';
  /** Shown until the master's own record has one. So is the price. */
  masterRating?: number | null;
  orlavocoinCost?: number | null;
  behaviorSource?: 'party';
}

const CONSULT_PATH = '/master-chat/consult';
const CALL_PATH = '/master-voice-call-consult';

/**
 * Leaves out what was not given, so the page sees no empty params. The numbers are tested by type
 * and not by truth, which keeps a 0, and they travel as text: 4.8 becomes '4.8'.
 */
const paramsOf = ({ masterId, initialMode, masterRating, orlavocoinCost }: OpenTextConsultationOptions) => ({
  ...(initialMode && { initialMode }),
  masterId,
  ...(typeof masterRating === 'number' && { masterRating: String(masterRating) }),
  ...(typeof orlavocoinCost === 'number' && { orlavocoinCost: String(orlavocoinCost) }),
});

/** Leads back into the running consultation with a master, or to the page that begins one. */
export function useOpenMasterTextConsultation() {
  const navigation = useNavigation();
  const currentUserId = useUserId();
  const [openingMasterId, setOpeningMasterId] = useState<string | null>(null);
  // A ref changes at once. State would change only with the next render, and two quick presses
  // could both get through.
  const isBusy = useRef(false);

  const openTextConsultation = useCallback(
    async (options: OpenTextConsultationOptions) => {
      if (isBusy.current) return;
      isBusy.current = true;
      setOpeningMasterId(options.masterId);
      // While the answer is awaited the user may leave the screen or change accounts. Then there
      // is neither a move nor an error toast.
      const isCurrent = () => navigation.isFocused() && getUserId() === currentUserId;
      let cancelMove: (() => void) | undefined;
      try {
        const pair = { currentUserId, masterId: options.masterId };
        const entry = await resolveMasterTextConsultationEntry(pair);
        if (!isCurrent()) return;
        if (entry.kind === 'resume') {
          const { masterId, initialMode } = options;
          // A text consultation may be open for a day. Meanwhile its master can be called all the same.
          const isCall = initialMode === 'voice';
          return router.navigate(
            isCall ? { pathname: CALL_PATH, params: { masterId } } : roomRouteOf(entry.session),
          );
        }
        if (options.behaviorSource === 'party') {
          const event = { pointId: 'sheet1.p29' } as const;
          cancelMove = behaviorNavigation.begin({ source: '/party', destination: CONSULT_PATH, event });
        }
        // Comes before the move, as the consult page may ask the same question as soon as it
        // mounts.
        handOverPreConsult(pair);
        router.navigate({ pathname: CONSULT_PATH, params: paramsOf(options) });
      } catch {
        cancelMove?.();
        if (isCurrent()) showInfoToast(appI18n.t('party:detail.textChat.errorBody'));
      } finally {
        // Runs after the early returns as well, so no way out leaves the opening locked.
        isBusy.current = false;
        setOpeningMasterId(null);
      }
    },
    [currentUserId, navigation],
  );

  return { openTextConsultation, openingMasterId, isOpening: openingMasterId !== null };
}
