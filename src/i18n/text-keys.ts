import type { firstVisit } from './catalogs/en/first-visit';
import type { live } from './catalogs/en/live';
import type { remaining } from './catalogs/en/remaining';
import type { Namespace } from './namespaces';

// The keys that exist are those of the English catalogs. The library can type them too, but it works them out
// again at every call, and answers a wrong one with a page of overloads.
type English = typeof firstVisit & typeof remaining & typeof live;

type Text = string | readonly unknown[];
type Singular<Key> = Key extends `${infer Stem}_${'one' | 'other'}` ? Stem : Key;

export type TextsOf<Group> = {
  [Key in keyof Group & (string | number)]: Group[Key] extends Text
    ? Singular<`${Key}`>
    : `${Key}.${TextsOf<Group[Key]>}`;
}[keyof Group & (string | number)];

type GroupsOf<Group> = {
  [Key in keyof Group & string]: Group[Key] extends Text ? never : Key | `${Key}.${GroupsOf<Group[Key]>}`;
}[keyof Group & string];

type Texts = { [Name in Namespace]: TextsOf<English[Name]> };
type Groups = { [Name in Namespace]: GroupsOf<English[Name]> };
type WithNamespace<Keys extends Record<Namespace, string>> = {
  [Name in Namespace]: `${Name}:${Keys[Name]}`;
}[Namespace];

/** A key of what the live rooms say, without its namespace. */
export type LiveTextKey = Texts['liveKit'];

/** A key of this namespace, or of any other with its name in front: `home:vip.title`. */
export type TextKey<Name extends Namespace = 'common'> = Texts[Name] | WithNamespace<Texts>;

type GroupKey<Name extends Namespace> = Groups[Name] | WithNamespace<Groups>;

interface CodeKey<Group> {
  readonly group: Group;
}

/**
 * The key of a code that the server chose, which may have no text. Only its group is checked, so follow it with a
 * key that exists, or give a `defaultValue`: `t([codeKey('errors.codes', code), 'errors.generic'])`.
 */
export const codeKey = <const Group extends string>(group: Group, code: string | number) =>
  `${group}.${code}` as unknown as CodeKey<Group>;

type KnownKey<Name extends Namespace> =
  TextKey<Name> | CodeKey<GroupKey<Name>> | readonly (TextKey<Name> | CodeKey<GroupKey<Name>>)[];

interface TextOptions {
  [placeholder: string]: unknown;
  count?: number;
  defaultValue?: string;
  lng?: string;
  /** Name it in the key. */
  ns?: never;
}

export interface Translate<Name extends Namespace = 'common'> {
  (key: TextKey<Name> | GroupKey<Name>, options: TextOptions & { returnObjects: true }): unknown;
  (key: KnownKey<Name>, options?: TextOptions): string;
}
