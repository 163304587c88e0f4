// A page out of view gets no frames.
const LONGEST_FRAME_MS = 100;

const nextFrame = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => resolve());
    setTimeout(resolve, LONGEST_FRAME_MS);
  });

/** Resolves when the pictures of a room that is drawn no more are gone from the screen. */
export async function waitForNativeViewTeardown(): Promise<void> {
  await nextFrame();
  await nextFrame();
}
