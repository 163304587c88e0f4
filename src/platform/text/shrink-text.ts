const STEP = 0.03;

// By their elements, with the smallest scale that each may take.
const waiting = new Map<HTMLElement, number>();

/** Makes a text smaller until it is no longer cut, before it is next painted. */
export function shrinkText(element: HTMLElement, minimumScale: number): void {
  if (waiting.size === 0) queueMicrotask(shrinkAll);
  waiting.set(element, minimumScale);
}

// Side by side: whoever asks for a size after a change makes the browser lay out the page anew.
function shrinkAll() {
  const texts = [...waiting];
  waiting.clear();
  for (const [element] of texts) {
    change(element, 'zoom', '');
    change(element, 'overflowWrap', '');
  }
  let cut = texts.filter(isCut);
  for (let scale = 1 - STEP; cut.length > 0; scale -= STEP) {
    for (const [element, minimumScale] of cut) {
      if (scale + STEP > minimumScale) change(element, 'zoom', String(Math.max(scale, minimumScale)));
      else change(element, 'overflowWrap', 'break-word');
    }
    cut = cut.filter((text) => scale + STEP > text[1] && isCut(text));
  }
}

// Written only where it differs: after each change the browser lays out the page anew.
function change({ style }: HTMLElement, name: 'zoom' | 'overflowWrap', value: string) {
  if (style[name] !== value) style[name] = value;
}

function isCut([element]: [HTMLElement, number]): boolean {
  const words = document.createRange();
  words.selectNodeContents(element);
  // Tall letters reach as far below their lines as they have room above. A line that is left out reaches farther.
  const reach = Number.parseFloat(getComputedStyle(element).paddingTop);
  // Half a pixel too many already costs the last letters.
  return (
    words.getBoundingClientRect().width > element.getBoundingClientRect().width + 0.05 ||
    element.scrollHeight > element.clientHeight + 1 + reach
  );
}
