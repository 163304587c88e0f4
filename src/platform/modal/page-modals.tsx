import { createContext, type ReactNode, useContext } from 'react';

const InSightContext = createContext(true);

interface PageModalsProps {
  /** No other page covers it. */
  isInSight: boolean;
  children: ReactNode;
}

/** Around a page that others may cover: its modal layers go with it, and stand as they were when it is back. */
export const PageModals = ({ isInSight, children }: PageModalsProps) => (
  <InSightContext value={useContext(InSightContext) && isInSight}>{children}</InSightContext>
);

export const useIsPageInSight = () => useContext(InSightContext);
