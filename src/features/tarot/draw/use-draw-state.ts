/*
 * Holds the draw state for React and reports each new state to the caller, the first one included.
 */
import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { TAROT_ARC_VISUAL_CARD_COUNT } from '../arc/arc-layout';
import {
  createTarotDrawState,
  reduceTarotDrawState,
  resumeTarotDrawState,
  type TarotDrawEvent,
  type TarotDrawState,
} from './draw-state';

/** `send` says whether the event applied, also for a second tap that comes before the next render. */
export function useDrawState(
  cardCount: number,
  initialProgress?: TarotDrawState,
  onProgressChange?: (state: TarotDrawState) => void,
) {
  // Both inputs count only on the first render; later changes to them don't alter the draw.
  const [state, setState] = useState(() =>
    initialProgress
      ? resumeTarotDrawState(initialProgress)
      : createTarotDrawState({ cardCount, deckSize: TAROT_ARC_VISUAL_CARD_COUNT }),
  );
  // send reads and writes this ref, since state stays old until the next render.
  const latest = useRef(state);
  const send = useCallback((event: TarotDrawEvent) => {
    const before = latest.current;
    latest.current = reduceTarotDrawState(before, event);
    setState(latest.current);
    return latest.current !== before;
  }, []);

  // An effect event, so that a new callback alone causes no report.
  const report = useEffectEvent((next: TarotDrawState) => onProgressChange?.(next));
  useLayoutEffect(() => {
    report(state);
  }, [state]);
  return [state, send] as const;
}
