import { createListeners } from '@/core/listeners';

const CHECK_INTERVAL = 100;

let openPages = 0;
const listeners = createListeners();

function change(by: number) {
  openPages += by;
  listeners.tell();
}

/** A window that plays another app takes this one's place on the screen until it is closed. Gives the way to close it. */
export function leaveAppFor(page: Window, onReturn: () => void): () => void {
  change(1);
  const look = () => {
    if (!page.closed) return;
    clearInterval(watch);
    onReturn();
    change(-1);
  };
  const watch = setInterval(look, CHECK_INTERVAL);
  return () => {
    page.close();
    look();
  };
}

export const isInOtherApp = (): boolean => openPages > 0;

export const subscribeOtherApp = listeners.add;
