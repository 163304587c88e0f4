import { createListeners } from '@/core/listeners';

const CHECK_INTERVAL = 100;

let openPages = 0;
const listeners = createListeners();

function change(by: number) {
  openPages += by;
  listeners.tell();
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

export const subscribeOtherApp = listeners.add;
