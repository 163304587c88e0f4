import { useRef, useState } from 'react';

/** An animation ends once, whichever of its ends comes first. */
export function useCompleteOnce(onComplete: () => void): () => void {
  const latest = useRef(onComplete);
  latest.current = onComplete;
  const [complete] = useState(() => {
    let isOver = false;
    return () => {
      if (isOver) return;
      isOver = true;
      latest.current();
    };
  });
  return complete;
}
