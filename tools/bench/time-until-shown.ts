/** Runs in the page: the time from the press to the frame that shows the message in the last such bubble. */
export const timeUntilShown = ({ bubble, message }: { bubble: string; message: string }) =>
  new Promise<number>((resolve) => {
    document.addEventListener(
      'pointerup',
      ({ timeStamp }) => {
        new MutationObserver((_, observer) => {
          const bubbles = document.querySelectorAll(`[data-testid="${bubble}"]`);
          if ([...bubbles].at(-1)?.textContent !== message) return;
          observer.disconnect();
          requestAnimationFrame(() => resolve(performance.now() - timeStamp));
        }).observe(document.body, { childList: true, subtree: true });
      },
      { once: true, capture: true },
    );
  });
