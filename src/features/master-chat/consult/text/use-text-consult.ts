/*
 * Holds the form of a text consultation and connects it to the start, which lives outside React.
 * The start is created once and calls back through a ref to the page object of the latest render,
 * to read the form, show failures or enter the room. Its store feeds back into the flags that lock
 * the form and the button. Entering a room only records it in state; an effect navigates once the
 * page has focus.
 */
import type { MasterChatMessageContext, MasterChatSession } from '@orlavo/shared-types/master-chat';
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import {
  getDefaultChatAnalysisModeForFortuneMode,
  normalizeChatFortuneMode,
} from '@/features/ai-talk/public/analysis-modes';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { type TextKey, useTranslation } from '@/i18n';
import { crashReporter } from '@/platform/crash-reporter';
import { loadPageAhead } from '@/platform/page-code';
import { useUserId } from '@/store/auth.store';
import { useFortuneModeStore } from '@/store/fortune-mode.store';
import { showInfoToast } from '@/store/toast.store';
import { roomRouteOf } from '../../entry/room-route';
import type { ConsultedMaster } from '../master/use-consulted-master';
import { failureText, lacksCoins } from '../start-failure';
import type { Recharge } from '../use-recharge';
import { createTextStart, type TextStartPage } from './create-text-start';
import { startServices } from './start-services';

const ROOM_PAGE = '/master-chat/[sessionId]';

interface TextConsultSetup {
  masterId: string;
  master: ConsultedMaster;
  recharge: Recharge;
}

export type TextConsult = ReturnType<typeof useTextConsult>;

/** The question, whom it is about, and its start. Its holder is mounted anew for another user or master. */
export function useTextConsult({ masterId, master, recharge }: TextConsultSetup) {
  const { t, i18n } = useTranslation('party');
  const userId = useUserId();
  const [question, setQuestion] = useState('');
  const [validation, setValidation] = useState<TextKey<'party'> | null>(null);
  const [room, setRoom] = useState<MasterChatSession | null>(null);
  const [isPicking, setIsPicking] = useState(false);
  const [chosenId, setChosenId] = useState<string | null>(null);
  // A choice made on this page wins over the selection in the store and does not change it. With
  // neither found the profile is undefined, and a press opens the picker instead of sending.
  const profile = useUserProfileStore(({ profiles, selectedProfileId }) =>
    profiles.find(({ id }) => id === (chosenId ?? selectedProfileId)),
  );
  const fortuneMode = useFortuneModeStore((state) => state.selectedMode);
  // The home offers no mode without a chart.
  const analysisMode = getDefaultChatAnalysisModeForFortuneMode(
    normalizeChatFortuneMode(fortuneMode),
  ) as MasterChatMessageContext['analysisMode'];

  // The user may be reading the agreement or the master's page by then: the room waits until they are back.
  useFocusEffect(
    useCallback(() => {
      if (room) router.replace(roomRouteOf(room));
    }, [room]),
  );

  // Built anew on each render, so its functions see the current question, profile and price.
  const page: TextStartPage = {
    isAvailable: () => master.takesText,
    readPrice: () => master.price.TEXT,
    readQuestion() {
      // Spaces alone count as no question: "  " trims to an empty string, which sets the notice
      // and gives null, and the start stops there.
      if (!question.trim()) setValidation('detail.textChat.consult.questionRequired');
      return question.trim() || null;
    },
    buildMessageContext() {
      if (profile) {
        const sentAt = new Date().toISOString();
        return { version: 1, analysisMode, profileIds: [profile.id], profiles: [profile], sentAt };
      }
      setValidation('detail.textChat.composer.selectProfile');
      setIsPicking(true);
      return null;
    },
    showFailure(failure) {
      // readPrice takes its value from master, so the new price has to reach it before the next
      // press, or that press would be refused again.
      if (failure.kind === 'price-changed') master.showNamedPrice(failure.rule);
      showInfoToast(failureText(failure, t, i18n.language));
      // Only an eligibility answer names the coins required. A shortage first met at activation
      // arrives as kind "billing", and the recharge is then offered without a price.
      const price = failure.kind === 'ineligible' ? failure.answer.requiredCoins : undefined;
      // The retry goes through the same start, so a question already sent is not sent again.
      if (lacksCoins(failure)) recharge.offer(() => void textStart.start('retry'), price);
      // What is known of the master may have changed.
      else void master.refetch();
    },
    reportError: (error) =>
      crashReporter.captureException(
        error instanceof Error ? error : new Error('Unknown master chat consult error'),
        {
          extra: {},
          tags: {
            masterChatMasterId: masterId,
            masterChatPhase: 'consult',
            masterChatProfileMode: analysisMode,
          },
        },
      ),
    enterRoom: setRoom,
  };
  // A start awaits several requests while the page may render many times. Reading through the ref
  // gives it the page as it is now, not as it was when the start was created.
  const latestPage = useRef(page);
  latestPage.current = page;

  // The initializer runs on the first render only, so userId and masterId stay fixed for the life
  // of this hook.
  const [textStart] = useState(() =>
    createTextStart({ userId, masterId, getPage: () => latestPage.current, services: startServices }),
  );
  // open returns its own end, which React runs on unmount: running checks and starts are then
  // overtaken, and the pending start is dropped.
  useEffect(textStart.open, []);
  useEffect(() => loadPageAhead(ROOM_PAGE), []);
  const { entryStatus, pending, ...state } = useStore(textStart.store);
  // Until the room stands in this page's place.
  const isStarting = state.isStarting || room !== null;
  // Stays true after a failed press whose question was sent. canStart looks at isStarting instead,
  // so the form is locked while the button still works.
  const isBusy = isStarting || pending !== null;

  function tidy() {
    setValidation(null);
    setIsPicking(false);
  }

  return {
    entryStatus,
    checkEntry: textStart.checkEntry,
    isStarting,
    isBusy,
    canStart: !isStarting && (master.takesText || pending !== null),
    start: () => void textStart.start('user'),
    validation,
    tidy,
    question,
    changeQuestion(text: string) {
      setQuestion(text);
      setValidation(null);
    },
    profile,
    isPicking,
    // The picker opens only if the requirement function returns true.
    openPicker: () => setIsPicking(requireCurrentPersonalProfile()),
    closePicker: () => setIsPicking(false),
    chooseProfile(id: string) {
      // A message already sent carries its profile, so a choice made after that must not change
      // what the page shows.
      if (isBusy || !requireCurrentPersonalProfile()) return;
      setChosenId(id);
      tidy();
    },
  };
}
