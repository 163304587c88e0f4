// The router delivers a repeated parameter as a list, of which the first value counts.
export const firstParam = (value: string | string[] | undefined): string | undefined =>
  Array.isArray(value) ? value[0] : value;
