import { useEffect } from 'react';
import { cancelAnimation, useSharedValue } from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/reduced-motion';
import { getRevealMs, TAROT_DRAW_MOTION } from './draw-motion';
import type { TarotDrawEvent, TarotDrawState } from './draw-state';
import { EASE_OUT, glide } from './glide';

const { fanExpandMs, deckRetractMs } = TAROT_DRAW_MOTION;

/**
 * Opens the fan, puts it away and turns the cards. Each phase runs its own animation and stops it when it ends,
 * so that only an animation that has arrived moves the draw on.
 */
export function useDrawAnimations(
  { phase, cardCount }: TarotDrawState,
  isDeckShuffled: boolean,
  send: (event: TarotDrawEvent) => void,
) {
  const isReduced = useReducedMotion();
  // A draw that is taken up again looks as it was left from its first frame on.
  const fanProgress = useSharedValue(phase === 'choosing' ? 1 : 0);
  const deckOpacity = useSharedValue(phase === 'choosing' ? 1 : 0);
  const revealProgress = useSharedValue(phase === 'revealed' ? 1 : 0);

  useEffect(() => {
    if (phase !== 'preparing') return;
    revealProgress.value = 0;
    deckOpacity.value = isDeckShuffled ? 1 : 0;
    if (!isDeckShuffled) return;
    const onArrived = () => send({ type: 'PREPARATION_FINISHED' });
    if (isReduced) {
      fanProgress.value = 1;
      onArrived();
      return;
    }
    fanProgress.value = glide(1, fanExpandMs, { easing: EASE_OUT, onArrived });
    return () => cancelAnimation(fanProgress);
  }, [phase, isDeckShuffled, isReduced, send, fanProgress, deckOpacity, revealProgress]);

  useEffect(() => {
    if (phase !== 'completing') return;
    const onArrived = () => send({ type: 'COMPLETION_FINISHED' });
    if (isReduced) {
      fanProgress.value = 0;
      deckOpacity.value = 0;
      revealProgress.value = 1;
      onArrived();
      return;
    }
    let isCurrent = true;
    const reveal = () => {
      if (isCurrent) revealProgress.value = glide(1, getRevealMs(cardCount), { easing: EASE_OUT, onArrived });
    };
    fanProgress.value = glide(0, deckRetractMs);
    deckOpacity.value = glide(0, deckRetractMs, { onArrived: reveal });
    return () => {
      isCurrent = false;
      for (const value of [deckOpacity, revealProgress]) cancelAnimation(value);
    };
  }, [phase, cardCount, isReduced, send, fanProgress, deckOpacity, revealProgress]);

  return { fanProgress, deckOpacity, revealProgress };
}
