import { useRef, useState } from 'react';

const NONE: ReadonlySet<string> = new Set();

/** One piece of work at a time for each key. A second press is refused before the screen has followed the first. */
export function useRunning() {
  const [running, setRunning] = useState(NONE);
  const latest = useRef(running);

  function change(next: ReadonlySet<string>) {
    latest.current = next;
    setRunning(next);
  }

  async function run(key: string, work: () => Promise<unknown>) {
    if (latest.current.has(key)) return;
    change(new Set([...latest.current, key]));
    try {
      await work();
    } finally {
      change(new Set([...latest.current].filter((other) => other !== key)));
    }
  }
  return { running, run };
}
