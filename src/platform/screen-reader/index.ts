import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has it say this, after what it is saying. Phones announce nothing for its role alone. */
export const announce = (words: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });

/** Has it said now, and whenever it changes. */
export function useAnnouncement(words: string | null | false): void {
  useEffect(() => {
    if (words) announce(words);
  }, [words]);
}

/** Whether somebody has the phone read out to them. */
export function useIsReadOut(): boolean {
  const [isReadOut, setReadOut] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setReadOut);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setReadOut);
    return () => subscription.remove();
  }, []);
  return isReadOut;
}
