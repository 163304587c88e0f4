// Builds a path with ids in it: apiPath`/user-profiles/${id}`. Ids come from links and pushes too,
// and an unencoded one could turn the call into another call.
export const apiPath = (texts: TemplateStringsArray, ...ids: (string | number)[]): string =>
  String.raw({ raw: texts }, ...ids.map(encodePathSegment));

function encodePathSegment(id: string | number): string {
  const segment = encodeURIComponent(id);
  if (segment === '' || segment === '.' || segment === '..') {
    throw new Error(`"${segment}" can't be part of a request path`);
  }
  return segment;
}
