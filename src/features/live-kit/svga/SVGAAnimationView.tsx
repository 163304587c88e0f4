/*
 * Fetches a movie, reads it whole and then draws one moment of it at a time, on the orders of a
 * parent that holds the ref. A start goes through play, which loads the file and sets a timer;
 * each new moment comes back through onMoment into state and from there to MoviePicture. What play
 * gives back is kept in a ref, so that the next start, a stop or the unmount can end what runs.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { resolveMediaUrl } from '@/core/addresses/media-url';
import { systemClock } from '@/core/time/clock';
import { playOnce } from '@/platform/looping-sound';
import { logTrouble } from '../log';
import { MoviePicture } from './MoviePicture';
import { type Movie, readMovie } from './read-movie';

export interface SVGAAnimationPlayer {
  /** Plays the file at this address once, in place of what plays. */
  startAnimation(url: string): void;
  stopAnimation(): void;
}

interface SVGAAnimationViewProps {
  ref?: Ref<SVGAAnimationPlayer>;
  muted?: boolean;
  /** Not after a stop, nor when the file can't be played. */
  onFinished?: () => void;
  style?: StyleProp<ViewStyle>;
}

async function loadMovie(url: string): Promise<Movie> {
  const answer = await fetch(resolveMediaUrl(url));
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return readMovie(new Uint8Array(await answer.arrayBuffer()));
}

/** Plays animations in the format SVGA. */
export function SVGAAnimationView({ ref, muted = false, onFinished, style }: SVGAAnimationViewProps) {
  const [shown, setShown] = useState<{ movie: Movie; moment: number } | null>(null);
  const latest = useRef({ muted, onFinished });
  // Set anew at each render, so a movie under way sees the current props though the handle is made
  // once.
  latest.current = { muted, onFinished };
  const stop = useRef(() => {});

  useImperativeHandle(ref, () => {
    function stopAnimation() {
      stop.current();
      setShown(null);
    }
    return {
      stopAnimation,
      startAnimation(url) {
        stop.current();
        stop.current = play(url, {
          isMuted: () => latest.current.muted,
          onMoment: (movie, moment) => setShown({ movie, moment }),
          onEnd() {
            setShown(null);
            latest.current.onFinished?.();
          },
        });
      },
    };
  }, []);
  useEffect(() => () => stop.current(), []);

  return <View style={[style, { pointerEvents: 'none' }]}>{shown && <MoviePicture {...shown} />}</View>;
}

interface Listener {
  isMuted(): boolean;
  onMoment(movie: Movie, moment: number): void;
  onEnd(): void;
}

/** Gives back how to stop it. */
function play(url: string, { isMuted, onMoment, onEnd }: Listener): () => void {
  const ends: (() => void)[] = [];
  let isOver = false;
  // Can run twice for one play, at its end and at the next start, so whatever is in ends must bear
  // a second call.
  function stop() {
    isOver = true;
    for (const end of ends) end();
  }

  function run(movie: Movie) {
    // Stopped while the file was loading.
    if (isOver) return;
    const { framesPerSecond, frameCount, sounds } = movie;
    const startedAt = systemClock.now();
    let last = -1;
    const show = () => {
      // Counted from the clock, so a late tick skips frames instead of slowing the movie: 130 ms
      // at 20 frames a second give 2.6, thus frame 2.
      const moment = Math.floor(((systemClock.now() - startedAt) / 1000) * framesPerSecond);
      if (moment >= frameCount) {
        stop();
        return onEnd();
      }
      if (moment === last) return;
      // Sounds of skipped frames count too: after frame 4, a tick at 7 starts one from 6.
      for (const { source, fromFrame } of sounds)
        if (fromFrame > last && fromFrame <= moment && !isMuted()) ends.push(playOnce(source));
      last = moment;
      onMoment(movie, moment);
    };
    show();
    // A movie without frames is over after the first show, and a timer set then would call onEnd
    // again.
    if (!isOver) ends.push(systemClock.every(1000 / framesPerSecond, show));
  }

  loadMovie(url)
    .then(run)
    .catch(() => logTrouble('svga/SVGAAnimationView'));
  return stop;
}
