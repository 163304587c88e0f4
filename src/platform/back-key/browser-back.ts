// The router takes every step through the history for a change of page. While something else wants the browser's
// Back, the step is hidden from the router and undone. Browsers that don't say who took a step leave the page.

interface Entry {
  index: number;
  sameDocument: boolean;
  getState(): unknown;
}

interface Step extends Event {
  navigationType: string;
  userInitiated: boolean;
  destination: Entry;
}

interface Navigation extends EventTarget {
  currentEntry: Entry;
  entries(): Entry[];
  updateCurrentEntry(options: { state: unknown }): void;
}

const { navigation } = window as { navigation?: Navigation };

const DOUBLED = 'doubled';

// Back from the app's first page would leave the app unasked, so that page is entered once more.
export function keepBackInApp(): void {
  if (!navigation || navigation.entries()[navigation.currentEntry.index - 1]?.sameDocument) return;
  // Noted in the history itself, which outlives a reload.
  navigation.updateCurrentEntry({ state: DOUBLED });
  history.pushState(history.state, '');
}

// `onBack` answers whether it has dealt with the step. If not, the step is taken after all.
export function catchBrowserBack(isWanted: () => boolean, onBack: () => boolean): void {
  if (!navigation) return;
  let phase: 'idle' | 'caught' | 'undoing' = 'idle';

  navigation.addEventListener('navigate', (event) => {
    const { navigationType, userInitiated, destination } = event as Step;
    const isOneBack = destination.sameDocument && destination.index === navigation.currentEntry.index - 1;
    if (navigationType === 'traverse' && userInitiated) phase = isOneBack && isWanted() ? 'caught' : 'idle';
  });

  function onArrival(event: PopStateEvent) {
    if (phase === 'idle') {
      if (navigation?.currentEntry.getState() === DOUBLED) history.back();
      return;
    }
    event.stopImmediatePropagation();
    if (phase === 'caught') {
      phase = 'undoing';
      history.go(1);
    } else {
      phase = 'idle';
      if (!onBack()) history.back();
    }
  }
  window.addEventListener('popstate', onArrival, { capture: true });
}
