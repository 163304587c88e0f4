/*
 * Chooses how to play one gift animation by its type and address: as a picture, as a film, or not
 * at all. Each way ends in onComplete, by which the caller learns that this entry is done.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { resolveMediaUrl } from '@/core/media-url';
import { GiftAnimationHost, type GiftAnimationPlayer } from '@/platform/gift-animation';
import { ImageGiftAnimation } from './ImageGiftAnimation';
import type { LiveGiftAnimationEntry } from './presentation-store';
import { useCompleteOnce } from './use-complete-once';

/**
 * Compared with a type already in lower case, so entries must be lower case too.
 */
const PICTURES = ['gif', 'jpeg', 'png', 'webp'];

export interface LiveGiftAnimationPlayerProps {
  animation: LiveGiftAnimationEntry;
  onComplete: () => void;
}

/** Plays what a gift brings over the whole room. What it can't play is over at once. */
export function LiveGiftAnimationPlayer({ animation, onComplete }: LiveGiftAnimationPlayerProps) {
  // ' MP4 ' becomes 'mp4'. A missing type becomes '', which matches nothing below and is skipped.
  const type = animation.animationType?.trim().toLowerCase() ?? '';
  const address = animation.animationUrl?.trim() ?? '';
  const isSecure = /^https:\/\//i.test(address);
  if (isSecure && PICTURES.includes(type))
    return <ImageGiftAnimation animationUrl={address} onComplete={onComplete} />;
  if (isSecure && type === 'mp4')
    return <FilmGiftAnimation animation={animation} address={address} onComplete={onComplete} />;
  return <SkippedGiftAnimation onComplete={onComplete} />;
}

function SkippedGiftAnimation({ onComplete }: Pick<LiveGiftAnimationPlayerProps, 'onComplete'>) {
  const complete = useCompleteOnce(onComplete);
  // Completes in an effect, because the parent's state must not change during render.
  useEffect(complete, [complete]);
  return null;
}

function FilmGiftAnimation({
  animation,
  address,
  onComplete,
}: LiveGiftAnimationPlayerProps & { address: string }) {
  const host = useRef<GiftAnimationPlayer>(null);
  const complete = useCompleteOnce(onComplete);

  // biome-ignore lint/correctness/useExhaustiveDependencies: plays once, and each animation has an instance of its own
  useEffect(() => {
    const player = host.current;
    // With no player mounted no promise would ever settle, so the film counts as over.
    if (!player) return complete();
    let isHere = true;
    // Serves success and failure alike, so a film that fails to play still reports its end. After
    // unmount it does nothing.
    const finish = () => isHere && complete();
    player
      .play({
        taskId: animation.key,
        format: 'vap',
        contentMode: 'contain-bottom',
        muted: false,
        resource: { uri: resolveMediaUrl(address), version: String(animation.giftVersion) },
      })
      .then(finish, finish);
    return () => {
      // Lowered before the stop, so however play settles from here on, this entry no longer
      // reports completion.
      isHere = false;
      player.stop();
    };
  }, []);

  return (
    <View style={styles.layer} testID="live-gift-vap-animation">
      <GiftAnimationHost ref={host} style={StyleSheet.absoluteFill} testID="live-gift-vap-player" />
    </View>
  );
}

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill });
