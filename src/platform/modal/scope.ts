import { createContext, useContext, useEffect, useEffectEvent } from 'react';

const InViewContext = createContext(true);

/** Around a page that lives on out of view: its modal layers are asked to close when it goes there. */
export const ModalScope = InViewContext.Provider;

export function useCloseOutOfView(visible: boolean, onRequestClose: () => void) {
  const isInView = useContext(InViewContext);
  const leave = useEffectEvent(() => {
    if (visible) onRequestClose();
  });
  useEffect(() => {
    if (!isInView) leave();
  }, [isInView]);
}
