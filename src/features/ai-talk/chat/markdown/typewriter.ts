import { useEffect, useState } from 'react';

const TICK = 200;
const STEPS_TO_CATCH_UP = 8;
const LARGEST_STEP = 200;

/** How much of the text shows after one more tick. The further it lags behind, the larger the step. */
export function getNextTypewriterLength(visible: number, target: number): number {
  const step = Math.ceil((target - visible) / STEPS_TO_CATCH_UP);
  return Math.min(target, visible + Math.min(Math.max(step, 1), LARGEST_STEP));
}

export const getInitialTypewriterLength = (target: number): number => getNextTypewriterLength(0, target);

interface Typed {
  text: string;
  typingKey?: string;
  isAnimated: boolean;
  visible: number;
}

/** What still shows once the text is another one. */
export function retype(previous: Typed | null, next: Omit<Typed, 'visible'>): Typed {
  const whole = next.text.length;
  const initial = getInitialTypewriterLength(whole);
  const getVisible = () => {
    if (!next.isAnimated) return whole;
    if (!previous || previous.typingKey !== next.typingKey) return initial;
    // Text that was rewritten, and not only continued, shows at once.
    const isContinued = next.text.startsWith(previous.text) && previous.visible <= whole;
    return isContinued ? previous.visible || initial : whole;
  };
  return { ...next, visible: getVisible() };
}

/** Reveals a text that is still being written, and gives the part to show. */
export function useTypewriter(text: string, isAnimated: boolean, typingKey?: string): string {
  const [typed, setTyped] = useState(() => retype(null, { text, isAnimated, typingKey }));
  const isOutdated = typed.text !== text || typed.isAnimated !== isAnimated || typed.typingKey !== typingKey;
  if (isOutdated) setTyped(retype(typed, { text, isAnimated, typingKey }));

  const { visible } = typed;
  const isBehind = visible < typed.text.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every tick waits for the one before it
  useEffect(() => {
    if (!isBehind) return;
    const timer = setTimeout(
      () => setTyped((now) => ({ ...now, visible: getNextTypewriterLength(now.visible, now.text.length) })),
      TICK,
    );
    return () => clearTimeout(timer);
  }, [isBehind, visible]);

  return text.slice(0, visible);
}
