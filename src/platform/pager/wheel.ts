// A wheel that is turned further, or runs on by itself, still means one page.
const SILENCE_MS = 200;

// Sideways wheels scroll by themselves. A plain one turns a page where there is nothing to scroll up or down.
export function followWheel(pager: HTMLElement, onGrab: () => void, onStep: ((step: 1 | -1) => void) | null) {
  let isTurning = false;
  let silence: ReturnType<typeof setTimeout> | undefined;

  function turn(event: WheelEvent) {
    if (event.ctrlKey || Math.abs(event.deltaX) >= Math.abs(event.deltaY)) return onGrab();
    if (!onStep || (!isTurning && canScrollVertically(event.target, pager, event.deltaY))) return;
    event.preventDefault();
    clearTimeout(silence);
    silence = setTimeout(() => {
      isTurning = false;
    }, SILENCE_MS);
    if (isTurning) return;
    isTurning = true;
    onStep(event.deltaY > 0 ? 1 : -1);
  }

  pager.addEventListener('wheel', turn, { passive: false });
  return () => {
    clearTimeout(silence);
    pager.removeEventListener('wheel', turn);
  };
}

function canScrollVertically(target: EventTarget | null, pager: HTMLElement, delta: number): boolean {
  for (
    let element = target as HTMLElement | null;
    element && element !== pager;
    element = element.parentElement
  ) {
    const isScroller = getComputedStyle(element).overflowY === 'auto';
    const rest = element.scrollHeight - element.clientHeight - element.scrollTop;
    if (isScroller && (delta > 0 ? rest > 1 : element.scrollTop > 1)) return true;
  }
  return false;
}
