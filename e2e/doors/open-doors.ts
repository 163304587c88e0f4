import { resolve } from 'node:path';
import { build } from 'esbuild';
import type { AppWindow } from '../window';
import type { Doors } from './page';

let script: Promise<string> | undefined;

async function bundle() {
  const { outputFiles } = await build({
    entryPoints: [resolve(import.meta.dirname, 'page.tsx')],
    bundle: true,
    write: false,
    jsx: 'automatic',
    tsconfigRaw: {},
    alias: { '@': resolve(import.meta.dirname, '../../src'), 'react-native': 'react-native-web' },
    loader: { '.webp': 'dataurl' },
    resolveExtensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js'],
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}' },
  });
  return outputFiles[0]?.text ?? '';
}

/** Opens the browser's side of the bridge and of the media in an empty page, for what no screen does. */
export async function openDoors({ page }: Pick<AppWindow, 'page'>) {
  script ??= bundle();
  await page.goto('/site/empty');
  await page.addScriptTag({ content: await script });
  const doors = await page.evaluateHandle(() => (window as unknown as { doors: Doors }).doors);
  return {
    /** `doors.evaluate((doors) => …)` runs in the page. */
    doors,
    call: (api: string, params?: object) =>
      doors.evaluate(({ bridge }, request) => bridge.callAPI(request), { api, params }),
    /** All that was pushed on "communication.events" so far. */
    events: () => doors.evaluate(({ events }) => events),
  };
}
