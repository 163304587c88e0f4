import { useCallback, useEffect, useRef, useState } from 'react';
import { createSingleFlight } from './single-flight';

/** Put between a button and what it starts: a second tap while that runs starts nothing new. */
export function useAsyncSingleFlight<Arguments extends unknown[], Result>(
  action: (...values: Arguments) => Promise<Result>,
) {
  const [isRunning, setIsRunning] = useState(false);
  const [flight] = useState(() => createSingleFlight(setIsRunning));
  const latestAction = useRef(action);
  latestAction.current = action;

  useEffect(() => () => flight.forget(), [flight]);

  const run = useCallback(
    (...values: Arguments) => flight.run(() => latestAction.current(...values)),
    [flight],
  );
  return { isRunning, run };
}
