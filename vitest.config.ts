import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

// Rules and races run in plain Node, with the browser's forms of the device doors.
export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
  },
  test: { environment: 'node', include: ['{src,packages,sandbox,tools}/**/*.test.ts'] },
});
