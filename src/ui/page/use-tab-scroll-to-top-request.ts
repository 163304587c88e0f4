import { useEffect, useRef } from 'react';
import {
  getTabScrollTopSnapshot,
  setTabRocketVisible,
  subscribeTabScrollTop,
  type TabScrollTopTab,
} from '@/store/tab-scroll-top';

/** Scrolls a tab's list to its top when the tab bar asks for it. */
export function useTabScrollToTopRequest(tab: TabScrollTopTab, scrollToTop: () => void): void {
  const latest = useRef(scrollToTop);
  useEffect(() => {
    latest.current = scrollToTop;
  });
  useEffect(() => {
    let answered = getTabScrollTopSnapshot().requestIds[tab];
    const unsubscribe = subscribeTabScrollTop(() => {
      const asked = getTabScrollTopSnapshot().requestIds[tab];
      if (asked !== answered) latest.current();
      answered = asked;
    });
    return () => {
      unsubscribe();
      // The list that comes next begins at its top.
      setTabRocketVisible(tab, false);
    };
  }, [tab]);
}
