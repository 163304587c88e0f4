import { resolve } from 'node:path';
import { defineConfig } from 'vitest/config';

const root = import.meta.dirname;
// Tests run the browser's side of every door to the device: the phone's needs a phone.
const resolveLikeTheBrowser = {
  alias: { '@': resolve(root, 'src'), 'react-native': 'react-native-web' },
  extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
};

export default defineConfig({
  test: {
    projects: [
      {
        resolve: resolveLikeTheBrowser,
        test: { name: 'unit', include: ['{src,packages,sandbox,tools}/**/*.test.ts'], environment: 'node' },
      },
    ],
  },
});
