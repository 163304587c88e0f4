import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say it, after what it is saying. Phones announce nothing for its role alone. */
export const announce = (words: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });

/** Has it said now, and whenever it changes. */
export function useAnnouncement(words: string | null | false): void {
  useEffect(() => {
    if (words) announce(words);
  }, [words]);
}
