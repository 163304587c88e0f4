import { useEffect, useEffectEvent, useState } from 'react';

interface GamePanelOptions {
  /** The room is, and isn't being left. */
  isInView: boolean;
  isOpen: boolean;
  /** The game turns out not to be offered. */
  isOff: boolean;
  /** What was won has its turn on the screen. */
  isRevealing: boolean;
  /** Others have played since the viewer came, and prices may have changed. */
  refetch: (options: { cancelRefetch: boolean }) => Promise<unknown>;
  tellOff: () => void;
  onClose: () => void;
}

/** What is open in a game's panel: one of its pages, and the draw that waits for a yes. Both go with the panel. */
export function useGamePanel<Draw>(options: GamePanelOptions) {
  const { isOff, isRevealing, refetch, onClose } = options;
  const isShown = options.isInView && options.isOpen;
  const [page, setPage] = useState<'records' | 'introduction' | null>(null);
  const [asked, setAsked] = useState<Draw | null>(null);
  if (!isShown && (page || asked)) {
    setPage(null);
    setAsked(null);
  }

  useEffect(() => {
    if (isShown) void refetch({ cancelRefetch: false });
  }, [isShown, refetch]);

  const refuse = useEffectEvent(() => {
    options.tellOff();
    onClose();
  });
  useEffect(() => {
    if (isShown && isOff) refuse();
  }, [isShown, isOff]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isRevealing) close();
  }, [isRevealing]);

  return { isShown, page, setPage, asked, setAsked };
}
