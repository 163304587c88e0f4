import { chooseFirstPath } from '@/features/shell/first-page';
import { getRouteFiles } from '@/features/shell/route-files';
import { loadAllTexts, loadFirstVisitTexts } from '@/i18n/first-visit';
import { setPageLoader } from '@/platform/page-code/index.web';
import { preloadFile } from '@/platform/page-code/preload-file';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { loadPages, pagesOnDemand } from './pages-on-demand';

// The launch picture waits for these.
const BACKGROUNDS: Record<string, unknown> = {
  '/login': sharedAssets.appBackgroundShining,
  '/': sharedAssets.appBackground,
};

const loadPage = (path: string) =>
  loadPages(getRouteFiles(path, pagesOnDemand.keys()).filter((file) => file !== './_layout.tsx'));

setPageLoader(loadPage);

// Finds out where the visit begins, and loads what that page needs.
export async function findFirstPage() {
  const { pathname, search, hash, origin } = window.location;
  // The router leaves a mark in the history at each of its pages. A link comes without one.
  const path = await chooseFirstPath(pathname + search, window.history.state !== null);
  if (path !== pathname + search) window.history.replaceState(window.history.state, '', path + hash);

  const background = BACKGROUNDS[path.split('?', 1)[0] ?? ''];
  if (background) preloadFile(`${background}`, 'image');

  const loaded = Promise.allSettled([
    loadPage(path),
    path.startsWith('/login') ? loadFirstVisitTexts() : loadAllTexts(),
  ]);
  return { location: new URL(path + hash, origin), loaded };
}
