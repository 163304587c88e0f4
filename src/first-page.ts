/*
 * Chooses the page a visit starts on, corrects the address to match, and starts loading that
 * page's files and texts.
 */
import { chooseFirstPath } from './features/shell/first-page';
import { getRouteFiles } from './features/shell/route-files';
import { getInitialLocale, loadCatalogs } from './i18n';
import { firstVisitReady } from './i18n/first-visit';
import { loadPages, pagesOnDemand } from './pages-on-demand';

// Finds out where the visit begins, and loads what that page needs.
export async function findFirstPage() {
  const { pathname, search, hash, origin } = window.location;
  const path = await chooseFirstPath(pathname + search);
  // Replacing the entry keeps its state and adds none, so Back doesn't lead to the address that
  // was left.
  if (path !== pathname + search) window.history.replaceState(window.history.state, '', path + hash);

  const files = getRouteFiles(path, pagesOnDemand.keys()).filter((file) => file !== './_layout.tsx');
  // Returned inside an object, so the caller gets the location before loading ends. allSettled
  // doesn't reject: a failed load shows up just in its results.
  const loaded = Promise.allSettled([
    loadPages(files),
    path.startsWith('/login') ? firstVisitReady : loadCatalogs(getInitialLocale()),
  ]);
  return { location: new URL(path + hash, origin), loaded };
}
