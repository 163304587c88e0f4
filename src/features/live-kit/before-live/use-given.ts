import { useState } from 'react';

/** A value of this screen that takes over what its owner gives anew, but never an empty one. */
export function useGiven(given: string, first = given) {
  const [value, setValue] = useState(given || first);
  const [lastGiven, setLastGiven] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    if (given) setValue(given);
  }
  return [value, setValue] as const;
}
