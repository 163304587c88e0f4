const CHECK_INTERVAL = 100;

let openPages = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  openPages += by;
  for (const listener of listeners) listener();
}

// A window that plays another app takes this one's place on the screen until it is closed.
export function leaveAppFor(page: Window, onReturn: () => void): void {
  change(1);
  const check = setInterval(() => {
    if (!page.closed) return;
    clearInterval(check);
    onReturn();
    change(-1);
  }, CHECK_INTERVAL);
}

export const isInOtherApp = (): boolean => openPages > 0;

export function subscribeOtherApp(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
