const SLOP = 8;
// A wheel has no release: a turn ends with this pause.
const WHEEL_PAUSE_MS = 200;
const WHEEL_SHARE = 0.4;

interface PullListener {
  onPull(distance: number): void;
  onRelease(distance: number): void;
}

// Follows a finger, the mouse or its wheel that pulls down on content which is at its top. Gives back its end.
export function followPull(frame: HTMLElement, { onPull, onRelease }: PullListener): () => void {
  const listening = new AbortController();
  const options = { signal: listening.signal, passive: true };
  let start: { x: number; y: number } | null = null;
  let distance = 0;
  let wheel: { counts: boolean; pause: ReturnType<typeof setTimeout> } | null = null;

  function isAtTop({ target }: Event): boolean {
    for (let node = target as Element | null; node && node !== frame; node = node.parentElement) {
      if (node.scrollTop > 0) return false;
    }
    return true;
  }
  function pullTo(next: number) {
    distance = Math.max(0, next);
    onPull(distance);
  }
  function begin(event: Event, at: Touch | MouseEvent | undefined) {
    start = at && isAtTop(event) ? { x: at.clientX, y: at.clientY } : null;
  }
  function move(at: Touch | MouseEvent | undefined) {
    if (!start || !at) return;
    const [across, down] = [Math.abs(at.clientX - start.x), at.clientY - start.y];
    if (distance > 0 || (down > SLOP && down > across)) {
      window.getSelection()?.removeAllRanges();
      pullTo(down);
    } else if (across > SLOP || down < -SLOP) start = null;
  }
  function release() {
    start = null;
    if (distance > 0) onRelease(distance);
    distance = 0;
  }
  function releaseMouse() {
    // The row on which the pull began isn't pressed.
    if (start && distance > 0) {
      const swallow = (click: Event) => click.stopPropagation();
      frame.addEventListener('click', swallow, true);
      setTimeout(() => frame.removeEventListener('click', swallow, true));
    }
    release();
  }
  function turn(event: WheelEvent) {
    // A turn that only arrives at the top is no pull.
    const counts = (wheel?.counts ?? event.deltaY < 0) && isAtTop(event);
    clearTimeout(wheel?.pause);
    const pause = setTimeout(() => {
      wheel = null;
      release();
    }, WHEEL_PAUSE_MS);
    wheel = { counts, pause };
    if (counts || distance > 0) pullTo(counts ? distance - event.deltaY * WHEEL_SHARE : 0);
  }

  frame.addEventListener('touchstart', (event) => begin(event, event.touches[0]), options);
  frame.addEventListener('touchmove', (event) => move(event.touches[0]), options);
  frame.addEventListener('touchend', release, options);
  frame.addEventListener('touchcancel', release, options);
  frame.addEventListener('mousedown', (event) => begin(event, isPull(event) ? event : undefined), options);
  window.addEventListener('mousemove', move, options);
  window.addEventListener('mouseup', releaseMouse, options);
  frame.addEventListener('wheel', turn, options);
  return () => {
    listening.abort();
    clearTimeout(wheel?.pause);
  };
}

// In a field, the mouse selects text.
const isPull = ({ button, target }: MouseEvent) =>
  button === 0 && !(target as Element).closest('input, textarea');
