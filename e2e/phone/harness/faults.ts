import { format } from 'node:util';

const faults = new Set<string>();

export const reportFault = (kind: string, ...details: unknown[]) =>
  void faults.add(`${kind}: ${format(...details)}`);

/** What has gone wrong since the last call. */
export function takeFaults(): string[] {
  const taken = [...faults];
  faults.clear();
  return taken;
}

export function watchConsole(): void {
  // The app's own log. To look at something while you write a case, use console.debug.
  console.log = console.info = () => {};
  console.warn = (...details) => reportFault('A warning', ...details);
  // Beside an error that a boundary has caught, React hands over the boundary with the whole tree.
  console.error = (...details) =>
    reportFault('An error', ...details.map((detail) => Object(detail).componentStack ?? detail));
}

const BROWSER_GLOBALS = [
  'document',
  'location',
  'history',
  'localStorage',
  'sessionStorage',
  'indexedDB',
  'matchMedia',
  'getComputedStyle',
  'addEventListener',
  'removeEventListener',
  'innerWidth',
  'innerHeight',
  'crypto',
  'BroadcastChannel',
  'Buffer',
  'CompressionStream',
  'CustomEvent',
  'DecompressionStream',
  'Event',
  'EventTarget',
  'FinalizationRegistry',
  'MessageChannel',
  'MessageEvent',
  'MessagePort',
  'SharedArrayBuffer',
  'URLPattern',
  'WebAssembly',
  'Worker',
  'ResizeObserver',
  'IntersectionObserver',
];

/** Notes it even where a `catch` or a `?.` would hide it. Libraries may look: that is how they tell where they run. */
export function watchBrowserGlobals(): void {
  for (const name of BROWSER_GLOBALS) {
    Object.defineProperty(globalThis, name, {
      configurable: true,
      get() {
        const reader = new Error().stack
          ?.split('\n')
          .find((line) => /:\d+/.test(line) && !line.includes(__filename));
        if (reader && !reader.includes('node_modules'))
          reportFault("A browser's global", name, reader.trim());
        return undefined;
      },
    });
  }
}
