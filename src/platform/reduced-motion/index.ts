import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

let lastKnown = false;

/** Whether the person has asked the system for less motion, now and whenever that changes. */
export function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(lastKnown);
  useEffect(() => {
    const note = (isReducedNow: boolean) => {
      lastKnown = isReducedNow;
      setReduced(isReducedNow);
    };
    void AccessibilityInfo.isReduceMotionEnabled().then(note);
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', note);
    return () => subscription.remove();
  }, []);
  return isReduced;
}
