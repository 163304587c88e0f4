import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { resolveMediaUrl } from '@/core/addresses/media-url';
import { GiftAnimationHost, type GiftAnimationPlayer } from '@/platform/gift-animation';
import { useCompleteOnce } from './use-complete-once';

interface FilmGiftAnimationProps {
  /** Under the same one, a film goes on where another window has stopped it. */
  playKey: string;
  animationUrl: string;
  /** Another one for a film that has changed. */
  version: string;
  /** Also while it plays. */
  muted?: boolean;
  onComplete: () => void;
}

/** One film over the whole room. One that can't be played is over at once. */
export function FilmGiftAnimation({
  playKey,
  animationUrl,
  version,
  muted = false,
  onComplete,
}: FilmGiftAnimationProps) {
  const host = useRef<GiftAnimationPlayer>(null);
  const complete = useCompleteOnce(onComplete);
  const isMuted = useEffectEvent(() => muted);

  useEffect(() => {
    const player = host.current;
    if (!player) return complete();
    let isHere = true;
    const finish = () => isHere && complete();
    player
      .play({
        taskId: playKey,
        format: 'vap',
        contentMode: 'contain-bottom',
        muted: isMuted(),
        resource: { uri: resolveMediaUrl(animationUrl), version },
      })
      .then(finish, finish);
    return () => {
      isHere = false;
      player.stop();
    };
  }, [playKey, animationUrl, version, complete]);
  useEffect(() => host.current?.setMuted(muted), [muted]);

  return (
    <View style={StyleSheet.absoluteFill} testID="live-gift-vap-animation">
      <GiftAnimationHost ref={host} style={StyleSheet.absoluteFill} testID="live-gift-vap-player" />
    </View>
  );
}
