const GLIDE_MS = 320;

const easeOut = (progress: number) => 1 - (1 - progress) ** 3;

// Moves a list to a row. Browsers can do that themselves, but lose their way when the page is busy or when
// they are told something else meanwhile. Gives back a way to stop, which leaves the list where it is.
export function glide(list: HTMLElement, offset: 'scrollTop' | 'scrollLeft', to: number): () => void {
  const from = list[offset];
  const start = performance.now();
  const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : GLIDE_MS;
  let frame = 0;

  function stop() {
    cancelAnimationFrame(frame);
    list.style.scrollSnapType = '';
  }

  function move() {
    const progress = duration ? Math.min(1, (performance.now() - start) / duration) : 1;
    list[offset] = from + (to - from) * easeOut(progress);
    if (progress < 1) frame = requestAnimationFrame(move);
    else stop();
  }

  // Rows that pull the list to themselves would hold it back.
  list.style.scrollSnapType = 'none';
  move();
  return stop;
}
