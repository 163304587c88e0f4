import type { PaperStack } from './paper/stack.ts';

/** One file in src/assets and how it is drawn. Its extension decides its format. */
export interface Picture {
  file: string;
  draw: () => PaperStack;
  /** Only this part of the drawing, in its own pixels. */
  part?: { left: number; top: number; width: number; height: number };
  /** The width of the file in pixels; the drawing's own width when absent. */
  width?: number;
  /** Only where the file is stretched: otherwise it keeps the drawing's proportions. */
  height?: number;
  /** 86 for WebP. PNG takes as many of 256 colours as this quality needs: all of them, unless it is lower than 100. */
  quality?: number;
}

/** The `file` of a picture that a server sends: it lies with that domain of the sandbox, and not in the app. */
export const sandboxMedia = (domain: string, name: string) => `../../sandbox/${domain}/media/${name}`;
