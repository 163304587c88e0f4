declare global {
  interface Window {
    stalls: number[];
  }
}

/** Runs in the page: notes how long nothing else could happen, each time. */
export function watchStalls() {
  window.stalls = [];
  new PerformanceObserver((list) => {
    window.stalls.push(...list.getEntries().map(({ duration }) => duration));
  }).observe({ entryTypes: ['longtask'] });
}

/** Runs in the page, in milliseconds. */
export const longestStall = () => Math.max(0, ...window.stalls);
