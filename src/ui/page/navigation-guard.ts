interface NavigationGuard {
  // Runs the action and answers true, or answers false while an earlier one holds the guard.
  run(action: () => void): boolean;
  stop(): void;
}

export function createNavigationGuard(ms: number): NavigationGuard {
  let isBusy = false;
  let release: ReturnType<typeof setTimeout> | undefined;

  return {
    run(action) {
      if (isBusy) return false;
      isBusy = true;
      try {
        action();
      } finally {
        release = setTimeout(() => {
          isBusy = false;
        }, ms);
      }
      return true;
    },
    stop() {
      clearTimeout(release);
      isBusy = false;
    },
  };
}
