import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import type { ComponentType } from 'react';

const FOLDER = resolve('app');

/** Where a case shows what no route does. */
export const STAGE_PATH = '/stage-of-a-case';

export const ROUTE_FILES = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => `./${file.replaceAll('\\', '/')}`)
  .sort();

/** Every page, as a link without parameters would open it. */
export const PATHS = ROUTE_FILES.filter((file) => !/\/(_layout|\+[\w-]+)\.tsx?$/.test(file)).map(
  (file) => `/${file.replace(/^\.\/|\([^)]*\)\/|(\/?index)?\.tsx$/g, '').replace(/\[[^\]]*\]/g, 'unknown')}`,
);

export const loadRouteFile = (file: string) => require(resolve(FOLDER, file));

/** A case opens any page as the app itself would: a link from outside opens fewer of them. */
function loadOwnLinks(file: string) {
  const { redirectSystemPath } = loadRouteFile(file);
  return { redirectSystemPath: (link: object) => redirectSystemPath({ ...link, isOwn: true }) };
}

/** What Metro gives the router on a phone, and the stage. */
export function createRouteContext(Stage: ComponentType) {
  const stageFile = `.${STAGE_PATH}.tsx`;
  const load = (file: string) => {
    if (file === stageFile) return { default: Stage };
    return file.startsWith('./+native-intent') ? loadOwnLinks(file) : loadRouteFile(file);
  };
  return Object.assign(load, {
    keys: () => [...ROUTE_FILES, stageFile],
    resolve: (file: string) => file,
    id: 'app',
  });
}
