import type { Browser } from 'playwright-core';

/** Begins to count the processor time of all the browser's processes. What it gives back tells it so far, in seconds. */
export async function countProcessorTime(browser: Browser): Promise<() => Promise<number>> {
  const session = await browser.newBrowserCDPSession();
  const read = async () => {
    const { processInfo } = await session.send('SystemInfo.getProcessInfo');
    return new Map(processInfo.map(({ id, cpuTime }) => [id, cpuTime]));
  };
  const before = await read();
  return async () => {
    const now = await read();
    return [...now].reduce((sum, [id, time]) => sum + time - (before.get(id) ?? 0), 0);
  };
}
