import { createContext } from 'react';

// Who confirms while a wheel still turns means the row that it shows.
export function createTurningWheels() {
  const wheels = new Set<() => void>();
  return {
    add(settleNow: () => void) {
      wheels.add(settleNow);
      return () => {
        wheels.delete(settleNow);
      };
    },
    stop() {
      for (const settleNow of wheels) settleNow();
    },
  };
}

export const TurningWheels = createContext(createTurningWheels());
