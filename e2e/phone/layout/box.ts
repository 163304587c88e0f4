export type Style = Record<string, unknown>;

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What a phone is told about a native view, and where in its window that comes to lie. Plain data, for every side. */
export interface Box extends Rect {
  type: string;
  style: Style;
  props: Record<string, unknown>;
  testID?: string;
  /** The app's own line that makes it, and the feature's that this is for. */
  from?: string;
  /** The file or the address of a picture. */
  source?: string;
  /** A text's letters. */
  runs?: Run[];
  numberOfLines?: number;
  /** Where a text's letters lie, within its padding. */
  inner?: Rect;
  children: Box[];
}

interface Run {
  text: string;
  style: Style;
  /** A view that stands in the text like a letter. */
  inline?: Box;
}

/** All boxes, each before those in it. A drawing counts as one. */
export function listBoxes(box: Box, into: Box[] = []): Box[] {
  into.push(box);
  for (const { inline } of box.runs ?? []) if (inline) listBoxes(inline, into);
  if (!box.type.startsWith('RNSVG')) for (const child of box.children) listBoxes(child, into);
  return into;
}
