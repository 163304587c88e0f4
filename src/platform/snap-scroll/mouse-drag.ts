const DRAG_THRESHOLD = 4;
// How long the list runs on at the speed it was let go with.
const MOMENTUM_MS = 160;
const GLIDE_MS = 450;

// Lets the mouse drag and fling a list, which then rests on a whole row.
export function followMouseDrag(list: HTMLElement, interval: number): () => void {
  let start: { y: number; top: number } | null = null;
  let last = { y: 0, at: 0, speed: 0 };
  let isDragging = false;
  let glide: ReturnType<typeof setTimeout> | undefined;

  const snap = (isOn: boolean) => {
    list.style.scrollSnapType = isOn ? '' : 'none';
  };

  function press(event: PointerEvent) {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    clearTimeout(glide);
    start = { y: event.clientY, top: list.scrollTop };
    last = { y: event.clientY, at: event.timeStamp, speed: 0 };
    isDragging = false;
  }

  function move(event: PointerEvent) {
    if (!start) return;
    const distance = event.clientY - start.y;
    if (!isDragging && Math.abs(distance) < DRAG_THRESHOLD) return;
    isDragging = true;
    snap(false);
    list.scrollTop = start.top - distance;
    const duration = Math.max(1, event.timeStamp - last.at);
    last = { y: event.clientY, at: event.timeStamp, speed: (event.clientY - last.y) / duration };
  }

  function release(event: PointerEvent) {
    if (start && isDragging) {
      const hasPaused = event.timeStamp - last.at > 80;
      const rest = list.scrollTop - (hasPaused ? 0 : last.speed * MOMENTUM_MS);
      // The framework has put a method of its own over `scrollTo`.
      list.scroll({ top: Math.round(rest / interval) * interval, behavior: 'smooth' });
      glide = setTimeout(snap, GLIDE_MS, true);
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
  list.addEventListener('click', swallowClick, true);
  return () => {
    clearTimeout(glide);
    list.removeEventListener('pointerdown', press);
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', release);
    list.removeEventListener('click', swallowClick, true);
  };
}
