import { useLayoutEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

const countDigits = (text: string) => text.replace(/\D/g, '').length;

function findPlaceAfter(digits: number, text: string): number {
  if (digits >= countDigits(text)) return text.length;
  let place = 0;
  while (countDigits(text.slice(0, place)) < digits) place += 1;
  return place;
}

// For a field that formats its number while somebody types: its text is new after each key,
// and the browser would put the caret at the end of it.
export function useDigitCaret() {
  const ref = useRef<TextInputInstance>(null);
  const digitsBefore = useRef<number | null>(null);

  useLayoutEffect(() => {
    const input = ref.current as unknown as HTMLInputElement;
    const remember = () => {
      digitsBefore.current = countDigits(input.value.slice(0, input.selectionStart ?? undefined));
    };
    input.addEventListener('input', remember);
    return () => input.removeEventListener('input', remember);
  }, []);

  useLayoutEffect(() => {
    if (digitsBefore.current === null) return;
    const input = ref.current as unknown as HTMLInputElement;
    const place = findPlaceAfter(digitsBefore.current, input.value);
    digitsBefore.current = null;
    input.setSelectionRange(place, place);
  });

  return ref;
}
