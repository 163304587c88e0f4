import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { Clock } from './clock';
import type { Hub } from './hub';
import type { Interceptions } from './interceptions';
import type { Person } from './people/person';
import type { Store } from './store';

export type Router = Hono<{ Bindings: HttpBindings }>;

/** What the routes and the switches of a domain are given. */
export interface Sandbox {
  /** Paths under /api. */
  api: Router;
  /** Paths under /site: the web pages that the app shows. */
  site: Router;
  /** Paths under /media: pictures that are made on request. Those in a domain's media/ folder need no route. */
  media: Router;
  store: Store;
  clock: Clock;
  hub: Hub;
  interceptions: Interceptions;
  /** Notes what the sandbox itself got wrong or can't answer. It fails a flow. */
  reportFault(fault: string): void;
  /** Who sends this request; refuses it when nobody is signed in. */
  signedIn(c: Context): Person;
}

/** What flows and a curious developer can make happen. Each file of switches adds its own to this type. */
// biome-ignore lint/suspicious/noEmptyInterface: the domains fill it
export interface Switches {}

const ROOT = new URL('./', import.meta.url);

type Part<Result> = (sandbox: Sandbox) => Result;

/** The default exports of `<kind>.ts` and `<subject>.<kind>.ts` in every domain, however deep. */
async function findInDomains<Result>(kind: string): Promise<Part<Result>[]> {
  const files = readdirSync(ROOT, { recursive: true, encoding: 'utf8' })
    .filter((file) => basename(file) === `${kind}.ts` || file.endsWith(`.${kind}.ts`))
    .sort();
  const found = [];
  for (const file of files) found.push((await import(new URL(file, ROOT).href)).default);
  return found;
}

// Tests start many sandboxes in one process.
let parts: Promise<[Part<void>[], Part<object>[]]> | undefined;

/** Adds the routes of all domains, and gives their switches. */
export async function loadDomains(sandbox: Sandbox): Promise<Switches> {
  parts ??= Promise.all([findInDomains<void>('routes'), findInDomains<object>('switches')]);
  const [routes, allSwitches] = await parts;
  for (const addRoutes of routes) addRoutes(sandbox);
  const switches: Record<string, unknown> = {};
  for (const createSwitches of allSwitches) {
    for (const [name, act] of Object.entries(createSwitches(sandbox))) {
      if (Object.hasOwn(switches, name)) throw new Error(`Two domains have a switch called ${name}`);
      switches[name] = act;
    }
  }
  return switches as unknown as Switches;
}
