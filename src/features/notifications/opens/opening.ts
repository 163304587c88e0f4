import { create } from 'zustand';
import { onSignOut } from '@/store/sign-out-steps';

// What opens sooner needs no word on the way.
const SHOWN_AFTER_MS = 300;

interface Opening {
  stopWaiting(): void;
}

/** What a tap is opening and the user is told to wait for. */
export const useOpeningStore = create<{ opening: Opening | null }>(() => ({ opening: null }));

/** Says that something opens until it is there, and answers undefined once nobody waits for it any more. */
export async function openVisibly<Result>(
  open: (isAwaited: () => boolean) => Promise<Result>,
): Promise<Result | undefined> {
  let isAwaited = true;
  let stopWaiting = () => {};
  const stopped = new Promise<undefined>((resolve) => {
    stopWaiting = () => {
      isAwaited = false;
      resolve(undefined);
    };
  });
  const opening = { stopWaiting };
  const forgetSignOut = onSignOut(stopWaiting);
  const timer = setTimeout(() => useOpeningStore.setState({ opening }), SHOWN_AFTER_MS);
  try {
    return await Promise.race([open(() => isAwaited), stopped]);
  } finally {
    forgetSignOut();
    clearTimeout(timer);
    if (useOpeningStore.getState().opening === opening) useOpeningStore.setState({ opening: null });
  }
}
