import './load-chunk';
import { findFirstPage } from './first-page';
import { loadRemainingCatalogs } from './i18n/first-visit';

// The first page has the browser to itself for so long.
const FIRST_PAGE_MS = 1000;

async function start() {
  const { location, loaded } = await findFirstPage();
  // Evaluating the router takes its time. It begins here, while the first page is on its way.
  const { openApp } = require('./open-app') as typeof import('./open-app');
  await loaded;
  openApp(location);
  setTimeout(loadRemainingCatalogs, FIRST_PAGE_MS);
}

void start();
