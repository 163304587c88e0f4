const FENCE = /^ {0,3}(?:> ?)*(?:(?:[-+*]|\d+[.)]) +)?(`{3,}|~{3,})(.*)$/;

/** Reads markdown line by line, and says of each whether it is code or the fence around it. */
export function createCodeReader(): (line: string) => boolean {
  let openFence = '';
  return (line) => {
    const [, marks = '', rest = ''] = FENCE.exec(line) ?? [];
    if (!openFence) {
      openFence = marks;
      return marks !== '';
    }
    const isEnd = marks[0] === openFence[0] && marks.length >= openFence.length && !rest.trim();
    if (isEnd) openFence = '';
    return true;
  };
}

/** The parts of a text that can be read each on its own. A growing text changes only its last one. */
export function splitBlocks(markdown: string): string[] {
  const isCode = createCodeReader();
  const blocks: string[][] = [[]];
  let isAfterBlank = false;
  for (const line of markdown.split('\n')) {
    // An indented line still belongs to the list above it.
    if (isAfterBlank && /^\S/.test(line)) blocks.push([]);
    blocks.at(-1)?.push(line);
    isAfterBlank = !isCode(line) && line.trim() === '';
  }
  return blocks.map((lines) => lines.join('\n'));
}
