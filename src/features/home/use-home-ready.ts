import { useEffect, useState } from 'react';
import { firstPageInView } from '@/core/first-page-in-view';

/** A home may be covered by a dialog once it is laid out and the launch picture has gone. */
export function useHomeReady() {
  const [isLaidOut, setLaidOut] = useState(false);
  const [isInView, setInView] = useState(false);
  useEffect(() => void firstPageInView.then(() => setInView(true)), []);
  return { homeReady: isLaidOut && isInView, onLayout: () => setLaidOut(true) };
}
