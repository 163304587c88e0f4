import { systemClock } from './time/clock';

const PATIENCE_MS = 4000;

let announceInView = () => {};
let announceFilled = () => {};
let loadingParts = 0;

/** Resolves when the launch picture has made way for the first page. */
export const firstPageInView = new Promise<void>((resolve) => {
  announceInView = resolve;
});

export const announceFirstPage = (): void => announceInView();

/**
 * Resolves once the first page also has what its visitor came for, or has taken too long over it. What runs beside
 * the pages waits for this, and so does the code of pages that may be next.
 */
export const firstPageFilled: Promise<void> = firstPageInView.then(() => {
  const filled = new Promise<void>((resolve) => {
    announceFilled = resolve;
  });
  if (loadingParts === 0) announceFilled();
  return Promise.race([filled, systemClock.wait(PATIENCE_MS)]);
});

/** A part of the page is loading what the visitor came for, until the function that this gives back is called. */
export function holdFirstPage(): () => void {
  loadingParts += 1;
  return () => {
    loadingParts -= 1;
    if (loadingParts === 0) announceFilled();
  };
}
