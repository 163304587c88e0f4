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
  // Beside an error in a component, React hands over all that it stands in, and the boundary with its whole tree.
  console.error = (...details) =>
    reportFault('An error', ...details.map((detail) => nearestIn(Object(detail).componentStack) ?? detail));
}

const MOST_LINES = 6;

/** The innermost components of a stack that aren't a library's. */
const nearestIn = (stack?: string) =>
  stack
    ?.split('\n')
    .filter((line) => !line.includes('node_modules'))
    .slice(0, MOST_LINES)
    .join('\n');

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
