import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from going dark until it is given back. A browser may refuse, and lets go of it in the background. */
export function keepScreenAwake(tag: string): () => void {
  let isHeld = true;
  const release = () => deactivateKeepAwake(tag).catch(() => {});
  activateKeepAwakeAsync(tag)
    .then(() => {
      if (!isHeld) void release();
    })
    .catch(() => {});
  return () => {
    isHeld = false;
    void release();
  };
}
