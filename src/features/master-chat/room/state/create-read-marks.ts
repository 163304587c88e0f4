import type { Stay } from './room-state';

/** Marks one after another. Messages that come while one is on its way share the next. */
export function createReadMarks({ isCurrent }: Stay, mark: (peerUserId: string) => Promise<unknown>) {
  let marks = Promise.resolve();
  let isMarkWaiting = false;

  return (peerUserId: string) => {
    if (isMarkWaiting) return;
    isMarkWaiting = true;
    marks = marks.then(async () => {
      isMarkWaiting = false;
      if (isCurrent()) await mark(peerUserId).catch(() => {});
    });
  };
}
