const PRESSES = ['pointerup', 'keydown'];

/** A browser lets a page sound only once something was pressed on it. Gives back its own end. */
export function nowAndAtEveryPress(attempt: () => void): () => void {
  attempt();
  for (const type of PRESSES) window.addEventListener(type, attempt, true);
  return () => {
    for (const type of PRESSES) window.removeEventListener(type, attempt, true);
  };
}

export const keepPlaying = (element: HTMLMediaElement) =>
  nowAndAtEveryPress(() => {
    if (element.paused) element.play().catch(() => {});
  });

/** A sound graph that runs as soon as the browser lets it. */
export function openAudioContext() {
  const context = new AudioContext();
  const stopTrying = nowAndAtEveryPress(() => {
    if (context.state !== 'running') context.resume().catch(() => {});
  });
  return {
    context,
    close() {
      stopTrying();
      context.close().catch(() => {});
    },
  };
}
