import type { Clock } from '../../clock';

/** Whoever writes again before they are answered gets one answer to it all. */
export function gatherLetters(clock: Clock, answersAfterMs: number) {
  const unanswered = new Map<object, string[]>();
  return (writer: object, text: string, answer: (letters: readonly string[]) => void) => {
    const letters = unanswered.get(writer) ?? [];
    letters.push(text);
    if (letters.length > 1) return;
    unanswered.set(writer, letters);
    clock.after(answersAfterMs, () => {
      unanswered.delete(writer);
      answer(letters);
    });
  };
}
