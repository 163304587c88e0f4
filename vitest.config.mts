import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { PATIENCE_MS } from './e2e/patience.ts';

const root = import.meta.dirname;
const sources = { '@': resolve(root, 'src') };

// Tests run the browser's side of every door to the device: the phone's needs a phone.
const resolveLikeTheBrowser = {
  alias: { ...sources, 'react-native': 'react-native-web' },
  extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
};

/** Lets a flow file that lies outside the repository import what those inside can. */
const flowsFromAnywhere: Plugin = {
  name: 'flows-from-anywhere',
  enforce: 'pre',
  resolveId(id, importer) {
    const isOutside = importer && !importer.startsWith(root) && /^[@\w]/.test(id);
    return isOutside ? this.resolve(id, resolve(root, 'e2e/flow.ts'), { skipSelf: true }) : null;
  },
};

// Begun last, one of them would keep all others waiting.
const LONGEST_FLOWS =
  /(?:live-battle|charts|report-purchase|soulmate|recharge|google|two-windows|earnings)\.flow/;

class LongestFirst extends BaseSequencer {
  async sort(files: TestSpecification[]) {
    const rank = ({ moduleId }: TestSpecification) => Number(!LONGEST_FLOWS.test(moduleId));
    return (await super.sort(files)).sort((one, other) => rank(one) - rank(other));
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
    projects: [
      {
        resolve: resolveLikeTheBrowser,
        test: {
          name: 'unit',
          include: ['{src,packages,sandbox,tools}/**/*.test.ts'],
          environment: 'node',
          // Phones' language settings hold for the rules too.
          setupFiles: ['e2e/phone/rules/intl.ts', 'src/platform/window-lock/testing/no-locks.ts'],
          testTimeout: 2 * PATIENCE_MS,
          hookTimeout: 2 * PATIENCE_MS,
          expect: { poll: { timeout: PATIENCE_MS } },
        },
      },
      {
        plugins: [flowsFromAnywhere],
        resolve: { alias: { ...sources, '@orlavo/e2e': resolve(root, 'e2e/index.ts') } },
        test: {
          name: 'flows',
          include: process.env.E2E_FLOWS?.split('\n') ?? ['e2e/flows/**/*.flow.ts'],
          globalSetup: 'e2e/prepare.ts',
          testTimeout: 10 * PATIENCE_MS,
          hookTimeout: 2 * PATIENCE_MS,
          expect: { poll: { timeout: PATIENCE_MS } },
          // A browser on a busy machine may stumble once. A real fault does so twice.
          retry: process.env.CI ? 1 : 0,
          maxWorkers: 5,
          // Each flow has a server and a browser profile of its own: what they are made of is loaded once.
          isolate: false,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
