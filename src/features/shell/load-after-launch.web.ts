import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';

// They come in one file: a request for each would cost more than its code.
export const loadAfterLaunch = (_name: string) =>
  firstPageFilled.then(() => keepLoading(() => import('./parts-after-launch')));
