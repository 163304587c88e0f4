import { loadLiveCatalogs } from './resources';
import { getInitialLocale } from './stored-locale';

/** Whatever says something about a live room waits for its texts first. Only those pages load them. */
export const loadLiveTexts = (): Promise<void> => loadLiveCatalogs(getInitialLocale());
