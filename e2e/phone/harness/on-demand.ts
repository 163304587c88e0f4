import { reportFault } from './faults';

const known: (() => unknown)[] = [];

/** Stands in for import(). The app does without code that it can't load, so the failure is noted here. */
export function onDemand(load: () => unknown) {
  known.push(load);
  return async () => {
    await null;
    try {
      return load();
    } catch (error) {
      reportFault('Code could not be loaded', error);
      throw error;
    }
  };
}

/** Loads whatever the code that is loaded so far might ask for, and what that might ask for. */
export function loadAllOnDemand(): void {
  for (let load = known.shift(); load; load = known.shift()) load();
}
