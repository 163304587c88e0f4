/*
 * Finds the lines of a text by measuring the box of each letter, and reports them when the element
 * changes its size or fonts have loaded. Only the first text node is read.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { TextLinesProps } from './types';

function linesOf(element: HTMLElement): string[] {
  const node = document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode();
  const lines: string[] = [];
  if (!node) return lines;
  const range = document.createRange();
  let offset = 0;
  let lineBottom = Number.NEGATIVE_INFINITY;
  // This goes by code points, so an emoji of two units moves the offset by 2 and the range never
  // splits it.
  for (const letter of node.textContent ?? '') {
    range.setStart(node, offset);
    offset += letter.length;
    range.setEnd(node, offset);
    const { top, bottom } = range.getBoundingClientRect();
    // A line begins where a letter's middle lies below the bottom of the current line's first
    // letter. With that bottom at 20, a letter from 18 to 38 has its middle at 28 and begins one.
    if ((top + bottom) / 2 > lineBottom) {
      lines.push('');
      lineBottom = bottom;
    }
    lines[lines.length - 1] += letter;
  }
  return lines;
}

// A browser doesn't tell where it has broken a text, but where each letter stands.
export function TextLines({ onLines, children }: TextLinesProps) {
  const ref = useRef<ViewInstance>(null);
  const report = useEffectEvent(onLines);

  useEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const measure = () => {
      // While the element isn't displayed, its letters have no places to go by.
      if (element.offsetWidth > 0) report(linesOf(element));
    };
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    document.fonts.addEventListener('loadingdone', measure);
    return () => {
      observer.disconnect();
      document.fonts.removeEventListener('loadingdone', measure);
    };
  }, []);

  return <View ref={ref}>{children({})}</View>;
}
