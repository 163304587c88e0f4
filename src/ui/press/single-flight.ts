/** Lets one run at a time through: whoever asks while it runs gets the same result. */
export function createSingleFlight(onRunningChange: (isRunning: boolean) => void) {
  let inFlight: Promise<unknown> | null = null;

  return {
    run<Result>(action: () => Promise<Result>): Promise<Result> {
      if (inFlight) return inFlight as Promise<Result>;
      onRunningChange(true);
      const result = (async () => action())().finally(() => {
        if (inFlight && inFlight !== result) return;
        inFlight = null;
        onRunningChange(false);
      });
      inFlight = result;
      return result;
    },
    forget() {
      inFlight = null;
    },
  };
}
