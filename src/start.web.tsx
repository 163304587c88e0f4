// Brings the loader of code chunks, which the texts need.
import 'expo';
import './load-chunk';
// Begins to load the login page's texts while the router's own code is evaluated.
import './i18n/first-visit';
// Lets the router's layouts be edited while the app runs.
import 'expo-router/build/fast-refresh';

import { ExpoRoot } from 'expo-router';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';
import Head from 'expo-router/head';
import { chooseFirstPath } from './features/shell/first-page';
import { getRouteFiles } from './features/shell/route-files';
import { getInitialLocale, loadCatalogs } from './i18n';
import { firstVisitReady, loadRemainingCatalogs } from './i18n/first-visit';
import { loadPages, pagesOnDemand } from './pages-on-demand';

// The first page's code and texts are there before anything is drawn: after a loading state,
// React would hold the page back for another 300 ms.
async function start() {
  const { pathname, search, hash, origin } = window.location;
  const path = await chooseFirstPath(pathname + search);
  if (path !== pathname + search) window.history.replaceState(window.history.state, '', path + hash);
  const location = new URL(path + hash, origin);

  await Promise.allSettled([
    firstVisitReady,
    path.startsWith('/login') ? undefined : loadCatalogs(getInitialLocale()),
    loadPages(getRouteFiles(path, pagesOnDemand.keys())),
  ]);

  renderRootComponent(() => (
    <Head.Provider>
      <ExpoRoot context={pagesOnDemand} location={location} />
    </Head.Provider>
  ));
  loadRemainingCatalogs();
}

void start();
