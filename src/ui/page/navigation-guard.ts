interface NavigationGuard {
  // Runs the action and answers true, or answers false while an earlier one holds the guard.
  run(action: () => void): boolean;
  stop(): void;
}

// The page in front, and how many there have been.
const front = { pathname: '', count: 0 };

export function notePageInFront(pathname: string): void {
  if (pathname === front.pathname) return;
  front.pathname = pathname;
  front.count += 1;
}

export function createNavigationGuard(ms: number): NavigationGuard {
  let isBusy = false;
  let start = { ...front };
  let release: ReturnType<typeof setTimeout> | undefined;

  // Whoever has been to another page and back by now means another tap.
  const hasReturned = () => front.pathname === start.pathname && front.count > start.count;

  return {
    run(action) {
      if (isBusy && !hasReturned()) return false;
      clearTimeout(release);
      isBusy = true;
      start = { ...front };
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
