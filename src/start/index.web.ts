import './load-chunk';
import { loadRemainingTexts } from '@/i18n/first-visit';
import { findFirstPage } from './first-page';

// The schema library finds its settings here, whenever it comes. Most schemas read a handful of answers: to compile
// them first would cost more than it saves.
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } });

async function start() {
  const { location, loaded } = await findFirstPage();
  // Evaluating the router takes its time. It begins here, while the first page is on its way.
  const { openApp } = require('./open-app') as typeof import('./open-app');
  await loaded;
  openApp(location);
  // The login page has its own texts. Whoever presses something there goes on to pages that need the others.
  window.addEventListener('click', loadRemainingTexts, { once: true, capture: true });
}

void start();
