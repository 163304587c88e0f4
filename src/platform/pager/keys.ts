const STEPS: Record<string, 1 | -1> = { ArrowRight: 1, ArrowLeft: -1, PageDown: 1, PageUp: -1 };

const isWriting = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  (target.isContentEditable || /^(INPUT|TEXTAREA|SELECT)$/.test(target.tagName));

export function followKeys(onStep: (step: 1 | -1) => void): () => void {
  const press = (event: KeyboardEvent) => {
    const step = STEPS[event.key];
    const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
    if (!step || hasModifier || event.defaultPrevented || isWriting(event.target)) return;
    event.preventDefault();
    onStep(step);
  };
  window.addEventListener('keydown', press);
  return () => window.removeEventListener('keydown', press);
}
