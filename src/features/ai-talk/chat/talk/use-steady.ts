import { useRef } from 'react';
import { shallow } from 'zustand/shallow';

/** The same object as long as all its fields are the same. */
export function useSteady<Value extends object>(value: Value): Value {
  const steady = useRef(value);
  if (!shallow(steady.current, value)) steady.current = value;
  return steady.current;
}
