import type { HeadPlace } from '../../paper/head.ts';
import { PaperStack } from '../../paper/stack.ts';

/** A figure in the frame that its scene measures in. */
export interface Character {
  width: number;
  height: number;
  head: HeadPlace;
  /** The colour of the shadows on it. */
  shadow: string;
  paint: (stack: PaperStack, eyesClosed: boolean) => void;
}

export function figure(character: Character, eyesClosed = false): PaperStack {
  const stack = new PaperStack(character.width, character.height, {
    shadowColour: character.shadow,
    halo: { colour: character.shadow, opacity: 0.22, blur: 11, drop: 7 },
  });
  character.paint(stack, eyesClosed);
  return stack;
}
