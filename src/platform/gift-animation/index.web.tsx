import { useEffect, useImperativeHandle, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { takePainter } from './painter.web';
import type {
  GiftAnimationHostProps,
  GiftAnimationPlayer,
  GiftAnimationResult,
  GiftAnimationTask,
} from './types';

export type * from './types';

export function GiftAnimationHost({ ref, onStateChange, ...props }: GiftAnimationHostProps) {
  const host = useRef<ViewInstance>(null);
  const shown = useRef<ShownFilm | null>(null);
  const tell = useRef(onStateChange);
  tell.current = onStateChange;

  useImperativeHandle(ref, (): GiftAnimationPlayer => {
    const stop = () => shown.current?.stop();
    return {
      stop,
      setMuted: (muted) => shown.current?.setMuted(muted),
      play(task) {
        stop();
        return new Promise((resolve) => {
          const frame = host.current as unknown as HTMLElement;
          const { taskId } = task;
          shown.current = showFilm(frame, task, {
            onState: (state) => tell.current?.({ state, taskId }),
            onEnd(result) {
              shown.current = null;
              resolve(result);
            },
          });
        });
      },
    };
  }, []);

  useEffect(() => () => shown.current?.stop(), []);
  return <View {...props} ref={host} />;
}

/** One that never arrives holds up those that follow it. */
const LONGEST_PLAY_MS = 60_000;

interface FilmListener {
  onState: (state: 'loading' | 'playing') => void;
  onEnd: (result: GiftAnimationResult) => void;
}

type ShownFilm = Pick<GiftAnimationPlayer, 'stop' | 'setMuted'>;

let lastStopped: { taskId: string; seconds: number } | null = null;

function showFilm(frame: HTMLElement, task: GiftAnimationTask, { onState, onEnd }: FilmListener): ShownFilm {
  const painter = takePainter();
  const isOnEdge = task.contentMode === 'contain-bottom';
  if (painter)
    painter.canvas.style.cssText = `position:absolute;inset:0;width:100%;height:100%;object-fit:contain;object-position:center ${isOnEdge ? 'bottom' : 'center'}`;
  const film = Object.assign(document.createElement('video'), {
    muted: task.muted,
    playsInline: true,
    crossOrigin: 'anonymous',
  });
  let painting = 0;
  let isOver = false;

  function end(result: GiftAnimationResult) {
    if (isOver) return;
    isOver = true;
    clearTimeout(limit);
    film.cancelVideoFrameCallback(painting);
    film.pause();
    film.removeAttribute('src');
    painter?.giveBack();
    onEnd(result);
  }
  const fail = (code: string, message: string) => end({ status: 'failed', code, message });
  const limit = setTimeout(() => fail('TIMED_OUT', 'The film did not end.'), LONGEST_PLAY_MS);

  // A film has fewer pictures than the screen, and each costs as much as all else that a gift shows.
  function paint() {
    painter?.paint(film);
    painting = film.requestVideoFrameCallback(paint);
  }

  film.onerror = () => fail('LOAD_FAILED', film.error?.message || 'The film could not be loaded.');
  film.onended = () => end({ status: 'completed' });
  film.onplaying = () => {
    onState('playing');
    if (painter) frame.append(painter.canvas);
    paint();
  };
  onState('loading');
  film.src = String(task.resource.uri);
  if (lastStopped?.taskId === task.taskId) film.currentTime = lastStopped.seconds;
  async function play() {
    try {
      // Whoever has pressed nothing yet sees it without its sound.
      await film.play().catch(() => {
        film.muted = true;
        return film.play();
      });
    } catch (error) {
      fail('PLAY_FAILED', (error as Error).message);
    }
  }
  if (painter) void play();
  else queueMicrotask(() => fail('UNSUPPORTED', 'This browser cannot draw the film.'));
  return {
    stop() {
      if (!isOver) lastStopped = { taskId: task.taskId, seconds: film.currentTime };
      end({ status: 'stopped' });
    },
    setMuted(muted) {
      film.muted = muted;
    },
  };
}
