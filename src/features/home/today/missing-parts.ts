import { useEffect } from 'react';
import { create } from 'zustand';

// From the top of the home to its end. The banners are asked for again with the rest, and nobody is told that they lack.
const PARTS = ['profiles', 'fortune', 'topics', 'reports', 'recommendations', 'banners'] as const;
type Part = (typeof PARTS)[number];

const useMissingParts = create<Partial<Record<Part, () => unknown>>>(() => ({}));

const askForAll = () =>
  Promise.allSettled(Object.values(useMissingParts.getState()).map((askAgain) => askAgain?.()));

/**
 * Whatever the home lacks, it says so once: where the first part is missing, with one Retry for all.
 * The parts after it are left out until then.
 */
export function useMissingPart(part: Part, isMissing: boolean, askAgain: () => unknown) {
  useEffect(() => {
    if (!isMissing) return;
    useMissingParts.setState({ [part]: askAgain });
    return () => useMissingParts.setState({ [part]: undefined });
  }, [part, isMissing, askAgain]);
  const isToldAbove = useMissingParts(
    (missing) => isMissing && PARTS.find((each) => missing[each] || each === part) !== part,
  );
  return { isToldAbove, askForAll };
}
