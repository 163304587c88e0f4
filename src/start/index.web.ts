import './load-chunk';
import './schema-settings';
import { loadRemainingTexts } from '@/i18n/first-visit';
import { findFirstPage } from './first-page';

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
