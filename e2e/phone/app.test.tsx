import { readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { describe } from '@jest/globals';
import { onPhone, opens } from './cases';
import { loadAllOnDemand } from './harness/on-demand';
import { loadRouteFile, PATHS, ROUTE_FILES } from './harness/routes';

// All cases stand in this one file, because each file would load React Native and the app again. `run.ts` runs it in
// several worlds side by side.

const filesIn = (folder: string) => readdirSync(folder).map((name) => resolve(folder, name));
const isFor = (side: RegExp) => (file: string) => side.test(file);

// `run.ts` lets it come first, so that no later case is held up by the compiler while its requests run out of time.
onPhone('loads every route, and all that is loaded on demand', { as: null }, async () => {
  ROUTE_FILES.forEach(loadRouteFile);
  loadAllOnDemand();
});

describe('door', () => {
  for (const door of filesIn('src/platform').filter(isFor(/\/[^.]+$/))) {
    // A door is its index, and any other file that has a twin for the browser.
    const sides = filesIn(door)
      .filter(isFor(/(index|\.web)\.tsx?$/))
      .map((file) => file.replace(/(\.web)?\.tsx?$/, ''))
      .filter((side) =>
        filesIn(door).some((file) => file.replace(/(\.android|\.native)?\.tsx?$/, '') === side),
      );
    onPhone(basename(door), { as: null }, async () => {
      for (const side of sides) require(side);
    });
  }
});

describe('route', () => {
  for (const path of [...PATHS, '/no-such-page']) opens(path);
});

for (const file of filesIn(resolve(__dirname, 'features')))
  describe(basename(file, '.tsx'), () => void require(file));

describe('the run', () => void require('./harness/self-check'));
