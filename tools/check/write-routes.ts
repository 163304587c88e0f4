// Tells the type checker which routes exist. What it writes follows from the files in app/, so it isn't committed.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';

const APP = new URL('../../app/', import.meta.url);
const TYPES = new URL('../../src/routes.d.ts', import.meta.url);

// A page answers with its group and without: /(tabs)/party and /party.
const paths = readdirSync(APP, { recursive: true, encoding: 'utf8' })
  .map((file) => `/${file.replaceAll('\\', '/')}`)
  .filter((file) => file.endsWith('.tsx') && !/\/[_+]/.test(file))
  .map((file) => file.replace(/(\/index)?\.tsx$/, ''))
  .flatMap((path) => [path, path.replace(/\/\(.+?\)/g, '')])
  .map((path) => path || '/');

const union = (members: string[]) => [...new Set(members)].sort().join('\n  | ');

const pages = paths.filter((path) => !path.includes('('));

const types = `// Written by tools/check/write-routes.ts.
import type { UnknownInputParams } from 'expo-router';

type RouteInApp =
  | ${union(paths.map((path) => `\`${path.replace(/\[.+?\]/g, `\${string}`)}\``))};

/** The pages by their files, without their groups. */
export type PagePath =
  | ${union(pages.map((path) => `'${path}'`))};

type HrefInApp =
  | RouteInApp
  | \`\${RouteInApp}\${'?' | '#'}\${string}\`
  | { pathname: RouteInApp; params?: UnknownInputParams };

declare module 'expo-router' {
  namespace ExpoRouter {
    interface __routes {
      href: HrefInApp;
      hrefInputParams: { pathname: RouteInApp; params?: UnknownInputParams };
    }
  }
}
`;

if (!existsSync(TYPES) || readFileSync(TYPES, 'utf8') !== types) writeFileSync(TYPES, types);
