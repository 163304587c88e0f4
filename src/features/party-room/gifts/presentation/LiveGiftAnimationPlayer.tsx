/*
 * Picks the component that plays a gift's animation by its type and address, and falls back to one
 * that draws nothing. Whichever is picked gets onComplete, since the store's queue moves on only
 * when its first entry is reported complete.
 */
import { useEffect } from 'react';
import {
  FilmGiftAnimation,
  ImageGiftAnimation,
  useCompleteOnce,
} from '@/features/rooms/public/gift-animations';
import type { LiveGiftAnimationEntry } from './presentation-store';

const PICTURES = ['gif', 'jpeg', 'png', 'webp'];

export interface LiveGiftAnimationPlayerProps {
  animation: LiveGiftAnimationEntry;
  onComplete: () => void;
}

/** Plays what a gift brings over the whole room. What it can't play is over at once. */
export function LiveGiftAnimationPlayer({ animation, onComplete }: LiveGiftAnimationPlayerProps) {
  // Cleaned the same way as in the store's isFilm, so ' MP4 ' counts as a film in both places.
  const type = animation.animationType?.trim().toLowerCase() ?? '';
  const address = animation.animationUrl?.trim() ?? '';
  const isSecure = /^https:\/\//i.test(address);
  if (isSecure && PICTURES.includes(type))
    return <ImageGiftAnimation animationUrl={address} onComplete={onComplete} />;
  if (isSecure && type === 'mp4')
    return (
      <FilmGiftAnimation
        playKey={animation.key}
        animationUrl={address}
        version={String(animation.giftVersion)}
        onComplete={onComplete}
      />
    );
  return <SkippedGiftAnimation onComplete={onComplete} />;
}

function SkippedGiftAnimation({ onComplete }: Pick<LiveGiftAnimationPlayerProps, 'onComplete'>) {
  const complete = useCompleteOnce(onComplete);
  // Reported from an effect because completing changes the store, which mustn't happen during
  // rendering.
  useEffect(complete, [complete]);
  return null;
}
