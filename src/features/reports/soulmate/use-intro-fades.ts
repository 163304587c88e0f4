import { useEffect } from 'react';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { move } from './motion';
import type { PortraitState } from './portrait/create-portrait-loader';

function useFadeOut(isGone: boolean, duration: number, delay = 0) {
  const opacity = useAnimatedValue(1);
  useEffect(() => {
    if (!isGone) return opacity.setValue(1);
    const fade = move(opacity, 0, duration, { delay });
    fade.start();
    return () => fade.stop();
  }, [opacity, isGone, duration, delay]);
  return { opacity };
}

export const showsOffer = (phase: PortraitState['phase']) => phase === 'idle' || phase === 'error';

export const useIntroFades = (phase: PortraitState['phase']) => ({
  intro: useFadeOut(!showsOffer(phase), 500),
  caption: useFadeOut(!showsOffer(phase), 450),
  placeholder: useFadeOut(phase === 'revealing' || phase === 'ready', 1250, 100),
});

export type IntroFades = ReturnType<typeof useIntroFades>;
