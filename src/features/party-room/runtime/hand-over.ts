let running: Promise<void> | null = null;

/** The user leaves the active room for a call. What the server tells of it meanwhile is no news to them. */
export function noteHandOver(end: Promise<void>): void {
  running = end
    .catch(() => {})
    .finally(() => {
      running = null;
    });
}

/** Settles when the room has been left, or stays because that has failed. */
export const getHandOver = () => running;
