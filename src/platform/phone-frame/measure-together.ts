import type { MeasureOnSuccessCallback } from 'react-native';

interface Place {
  left: number;
  top: number;
}

let questions: { node: HTMLElement; done: MeasureOnSuccessCallback }[] = [];

/**
 * By itself each view is measured in a turn of its own, and asks anew for the place of all that it stands in:
 * thousands of questions to the browser for one page. Here the views that wait for an answer share them.
 */
export function measureTogether(node: HTMLElement | null, done: MeasureOnSuccessCallback): void {
  if (!node?.parentNode) return;
  if (questions.length === 0) setTimeout(answerAll, 0);
  questions.push({ node, done });
}

function answerAll() {
  const asked = questions.filter(({ node }) => node.isConnected);
  questions = [];
  // All is read before anybody hears of it, or each answer could make the browser lay out the page anew.
  const measure = createMeasure();
  const answers = asked.map(({ node, done }) => {
    const { left, top } = measure(node);
    const parent = measure(node.parentNode as HTMLElement);
    const { offsetWidth, offsetHeight } = node;
    return () => done(left - parent.left, top - parent.top, offsetWidth, offsetHeight, left, top);
  });
  for (const answer of answers) {
    try {
      answer();
    } catch (error) {
      reportError(error);
    }
  }
}

function createMeasure() {
  const grounds = new Map<Element | null, Place>([[null, { left: -window.scrollX, top: -window.scrollY }]]);

  /** Where the inside of an element begins. */
  function groundOf(element: Element | null): Place {
    const known = grounds.get(element);
    if (known) return known;
    const { left, top } = measure(element as HTMLElement);
    const { clientLeft, clientTop, scrollLeft, scrollTop } = element as HTMLElement;
    const ground = { left: left + clientLeft - scrollLeft, top: top + clientTop - scrollTop };
    grounds.set(element, ground);
    return ground;
  }

  function measure(element: HTMLElement): Place {
    const { left, top } = groundOf(element.offsetParent);
    return { left: left + element.offsetLeft, top: top + element.offsetTop };
  }

  return measure;
}
