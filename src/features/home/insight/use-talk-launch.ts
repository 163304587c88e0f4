/*
 * Opens the talk page from the insight page and restores the scroll position on return. Scrolling
 * records the offset in a ref, a launch stores it in the handoff, and the next focus reads the
 * return target and scrolls there. The page must spread scrollProps on its scroll view, since both
 * the recording and the restoring depend on them.
 */
import type { FortuneTaskMode } from '@orlavo/shared-types/fortune-task';
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import {
  consumeChatLaunchIntent,
  consumeFortuneInsightChatReturn,
  setChatLaunchIntent,
  setFortuneInsightChatHandoff,
} from '@/features/ai-talk/public/launch';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import type { FortuneAnalysis } from './page/FortuneInsightPeriodContent';

/** Leads to the characters, and on the return back to the place that the reader left. */
export function useTalkLaunch(profileId: string, fortuneMode: FortuneTaskMode) {
  const guard = useNavigationSingleFlight();
  const ref = useRef<ScrollViewInstance>(null);
  // A ref and not state, so scrolling causes no renders.
  const scrollY = useRef(0);

  useFocusEffect(
    useCallback(() => {
      // The empty dependency list keeps the callback stable, so this runs on focus and not after
      // each render. The scroll waits for a frame, and losing focus before then cancels it.
      const target = consumeFortuneInsightChatReturn();
      if (!target) return;
      const frame = requestAnimationFrame(() =>
        ref.current?.scrollTo({ y: target.scrollY, animated: false }),
      );
      return () => cancelAnimationFrame(frame);
    }, []),
  );

  // Each way drops what the other may have left behind when its launch failed.
  const launch = (prepare: () => void) =>
    guard(() => {
      // Runs inside the guard, so the stored handoff changes only together with a navigation that
      // the guard lets through.
      prepare();
      router.push('/ai-talk-launch');
    });

  return {
    scrollProps: {
      ref,
      scrollEventThrottle: 16,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        scrollY.current = nativeEvent.contentOffset.y;
      },
    },
    askForAnalysis: (analysis: FortuneAnalysis) =>
      launch(() => {
        consumeChatLaunchIntent();
        // The offset is read at the press, when the ref holds the latest scroll event.
        setFortuneInsightChatHandoff({
          scrollY: scrollY.current,
          analysis: { profileId, fortuneMode, ...analysis },
        });
      }),
    askQuestion: (question: string, questionIndex: number, generationId: string) =>
      launch(() => {
        // This handoff carries the place alone, without an analysis; the question travels in the
        // launch intent.
        setFortuneInsightChatHandoff({ scrollY: scrollY.current });
        setChatLaunchIntent({
          question,
          fortuneMode,
          profileId,
          generationId,
          questionIndex,
          createdAt: Date.now(),
        });
      }),
  };
}
