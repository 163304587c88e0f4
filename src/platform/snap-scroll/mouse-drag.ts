import { glide } from './glide';

const DRAG_THRESHOLD = 4;
// How long the list runs on at the speed it was let go with.
const MOMENTUM_MS = 160;

const AXES = {
  vertical: { pointer: 'clientY', offset: 'scrollTop' },
  horizontal: { pointer: 'clientX', offset: 'scrollLeft' },
} as const;

interface DragOptions {
  direction?: keyof typeof AXES;
  // How many rows one drag may move it on by.
  reach?: number;
  // Takes the list to its row.
  turnTo?: (row: number) => void;
  // The mouse begins to drag, or lets go.
  onHold?: (isHeld: boolean) => void;
}

// Lets the mouse drag and fling a list, which then rests on a whole row.
export function followMouseDrag(
  list: HTMLElement,
  interval: number,
  { direction = 'vertical', reach = Number.POSITIVE_INFINITY, turnTo, onHold }: DragOptions = {},
): () => void {
  const { pointer, offset } = AXES[direction];
  let start: { at: number; offset: number } | null = null;
  let last = { at: 0, time: 0, speed: 0 };
  let isDragging = false;
  let stopGlide = () => {};

  function press(event: PointerEvent) {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    stopGlide();
    start = { at: event[pointer], offset: list[offset] };
    last = { at: event[pointer], time: event.timeStamp, speed: 0 };
    isDragging = false;
  }

  function move(event: PointerEvent) {
    if (!start) return;
    const distance = event[pointer] - start.at;
    if (!isDragging && Math.abs(distance) < DRAG_THRESHOLD) return;
    if (!isDragging) onHold?.(true);
    isDragging = true;
    list.style.scrollSnapType = 'none';
    list[offset] = start.offset - distance;
    const duration = Math.max(1, event.timeStamp - last.time);
    last = { at: event[pointer], time: event.timeStamp, speed: (event[pointer] - last.at) / duration };
  }

  function release(event: PointerEvent) {
    if (start && isDragging) {
      const hasPaused = event.timeStamp - last.time > 80;
      const rest = list[offset] - (hasPaused ? 0 : last.speed * MOMENTUM_MS);
      const from = Math.round(start.offset / interval);
      const row = Math.min(from + reach, Math.max(from - reach, Math.round(rest / interval)));
      onHold?.(false);
      if (turnTo) turnTo(row);
      else stopGlide = glide(list, offset, row * interval);
    }
    start = null;
  }

  // What was dragged isn't pressed as well.
  function swallowClick(event: MouseEvent) {
    if (!isDragging) return;
    isDragging = false;
    event.stopPropagation();
    event.preventDefault();
  }

  list.addEventListener('pointerdown', press);
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', release);
  window.addEventListener('pointercancel', release);
  list.addEventListener('click', swallowClick, true);
  return () => {
    stopGlide();
    if (start && isDragging) onHold?.(false);
    list.removeEventListener('pointerdown', press);
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', release);
    window.removeEventListener('pointercancel', release);
    list.removeEventListener('click', swallowClick, true);
  };
}
