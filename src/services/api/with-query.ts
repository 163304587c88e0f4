/** Appends the values in their order, and leaves out those that are undefined. */
export function withQuery(path: string, query: Record<string, string | number | boolean | undefined>) {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return `${path}?${pairs.join('&')}`;
}
