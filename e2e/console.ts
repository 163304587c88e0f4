import type { BrowserContext } from 'playwright-core';

const REFUSED = /^Failed to load resource|^WebSocket connection .* net::ERR_INTERNET_DISCONNECTED$/;

/** What a browser's windows wrote to their consoles, and the errors among it. Refused requests are the app's business. */
export function listenToConsole(context: BrowserContext) {
  const lines: string[] = [];
  const errors: string[] = [];
  context.on('console', (message) => {
    const line = `${message.type()}: ${message.text()}`;
    lines.push(line);
    if (message.type() === 'error' && !REFUSED.test(message.text())) errors.push(line);
  });
  context.on('weberror', (failure) => {
    const line = `uncaught: ${failure.error().stack}`;
    lines.push(line);
    errors.push(line);
  });
  return { lines, errors };
}
