/*
 * Mounts the player that fits the effect's file and reports when the effect is over. That happens
 * through the player's `onEnd` or through the time limit in `PLAYERS`, so a file that never
 * finishes can't block those behind it. Each `eventKey` gets a `PlayedEffect` of its own, so
 * neither timer nor player state passes from one gift to the next.
 */
import { type ComponentType, useEffect, useEffectEvent, useId, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { systemClock } from '@/core/time/clock';
import { type SVGAAnimationPlayer, SVGAAnimationView } from '@/features/live-kit/svga/SVGAAnimationView';
import { FilmGiftAnimation, ImageGiftAnimation } from '@/features/rooms/public/gift-animations';
import { type GiftEffect, type GiftEffectKind, giftEffectKind, giftResourceVersion } from './gift-effect';
import { useGiftPlayback } from './gift-playback';

interface GiftPlayerProps {
  resourceURL: string;
  muted: boolean;
  onEnd: () => void;
}

/** A player, and how long it may take before the next gift's turn comes all the same. */
const PLAYERS: Record<GiftEffectKind, { Player: ComponentType<GiftPlayerProps>; longestMs: number }> = {
  image: { Player: GiftPicture, longestMs: 15_000 },
  svga: { Player: SvgaGift, longestMs: 15_000 },
  advanced: { Player: GiftFilm, longestMs: 60_000 },
  none: { Player: () => null, longestMs: 0 },
};

interface GiftEffectHostProps {
  effect: GiftEffect | null;
  onComplete: (effect: GiftEffect) => void;
}

/** Plays a room's animations over it, one at a time. It stands below the chat, which says who has given what. */
export const GiftEffectHost = ({ effect, onComplete }: GiftEffectHostProps) =>
  effect && <PlayedEffect key={effect.eventKey} effect={effect} onComplete={onComplete} />;

function PlayedEffect({ effect, onComplete }: { effect: GiftEffect } & GiftEffectHostProps) {
  const { resourceURL } = effect;
  const { Player, longestMs } = PLAYERS[giftEffectKind(resourceURL)];
  const muted = useGiftPlayback((playback) => !playback.soundEnabled);
  // Sees the latest effect and callback without being a dependency, so a new `onComplete` doesn't
  // start the time limit afresh.
  const end = useEffectEvent(() => onComplete(effect));
  // Counted from the mount and cancelled on unmount. An `svga` that never reports its end is over
  // after 15,000 ms, and a `none`, whose limit is 0, gives way without showing anything.
  useEffect(() => systemClock.at(systemClock.now() + longestMs, () => end()), [longestMs]);

  return (
    <View style={styles.layer} testID="live-gift-effect">
      <Player resourceURL={resourceURL} muted={muted} onEnd={() => onComplete(effect)} />
    </View>
  );
}

/**
 * Pictures make no sound, so `muted` is left aside.
 */
function GiftPicture({ resourceURL, onEnd }: GiftPlayerProps) {
  return <ImageGiftAnimation animationUrl={resourceURL} onComplete={onEnd} />;
}

function SvgaGift({ resourceURL, muted, onEnd }: GiftPlayerProps) {
  const player = useRef<SVGAAnimationPlayer>(null);
  // The view is told what to play through its ref, which is set by the time effects run.
  useEffect(() => player.current?.startAnimation(resourceURL), [resourceURL]);
  return <SVGAAnimationView ref={player} muted={muted} onFinished={onEnd} style={StyleSheet.absoluteFill} />;
}

function GiftFilm({ resourceURL, muted, onEnd }: GiftPlayerProps) {
  // After the room was out of view, the film begins anew.
  const playKey = useId();
  const film = { playKey, animationUrl: resourceURL, version: giftResourceVersion(resourceURL), muted };
  return <FilmGiftAnimation {...film} onComplete={onEnd} />;
}

/**
 * The layer covers the whole room, so without `pointerEvents: 'none'` it would catch the taps
 * meant for what lies beneath.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
