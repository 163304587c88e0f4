/*
 * Keeps the subscribed handlers in order and asks them, newest first, until one answers true.
 */
import { catchBrowserBack, keepBackInApp } from './browser-back';

// In a browser the back key is Escape, and the browser's own Back.
const handlers: (() => boolean)[] = [];

/**
 * Works on a copy, since `reverse` changes its array and a handler may unsubscribe while it is
 * asked.
 */
const askHandlers = () => [...handlers].reverse().some((handler) => handler());

window.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  if (askHandlers()) event.preventDefault();
});

catchBrowserBack(() => handlers.length > 0, askHandlers);

export function subscribeBackKey(handler: () => boolean): () => void {
  keepBackInApp();
  handlers.push(handler);
  return () => {
    const index = handlers.indexOf(handler);
    // Without the check, a second release would splice at -1 and remove the newest handler.
    if (index >= 0) handlers.splice(index, 1);
  };
}
