const channels = (colour: string): number[] =>
  [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));

/** Mixes two #RRGGBB colours; share 0 is the first, 1 the second. */
export function mix(first: string, second: string, share: number): string {
  const other = channels(second);
  const mixed = channels(first).map((value, index) => value + ((other[index] ?? value) - value) * share);
  return `#${mixed.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;
}

/** The values of a colour matrix that paints whatever is opaque in one colour. */
export function paintMatrix(colour: string, opacity: number): string {
  const [red, green, blue] = channels(colour).map((value) => (value / 255).toFixed(3));
  return `0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 0 0 0 ${opacity} 0`;
}
