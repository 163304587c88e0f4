/**
 * Each behind its like. A film, which only dear gifts have, goes before the pictures that wait: behind those of forty
 * small gifts it would come half a minute after its notice.
 */
export function lineUp<Gift>(waiting: readonly Gift[], next: Gift, isFilm: (gift: Gift) => boolean): Gift[] {
  const firstPicture = isFilm(next) ? waiting.findIndex((gift) => !isFilm(gift)) : -1;
  const place = firstPicture < 0 ? waiting.length : firstPicture;
  return [...waiting.slice(0, place), next, ...waiting.slice(place)];
}
