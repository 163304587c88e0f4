declare const emptiedModules: { what: string; file: RegExp; use: RegExp }[];
export = emptiedModules;
