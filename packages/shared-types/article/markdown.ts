export type ArticleMarkdownBlock =
  { type: 'paragraph'; content: string } | { type: 'unordered-list'; items: string[] };

const LIST_MARKER = /^\s*[-*]\s+/;

/** Splits the light markdown of a paragraph into paragraphs and flat bullet lists. */
export function parseArticleMarkdownBlocks(text: string): ArticleMarkdownBlock[] {
  const blocks: ArticleMarkdownBlock[] = [];
  let paragraph: string[] = [];
  let list: string[] | null = null;

  const closeParagraph = () => {
    if (paragraph.length > 0) blocks.push({ type: 'paragraph', content: paragraph.join('\n').trim() });
    paragraph = [];
  };

  for (const line of text.replaceAll('\r\n', '\n').split('\n')) {
    if (LIST_MARKER.test(line)) {
      closeParagraph();
      if (!list) {
        list = [];
        blocks.push({ type: 'unordered-list', items: list });
      }
      list.push(line.replace(LIST_MARKER, '').trim());
      continue;
    }
    list = null;
    if (line.trim() === '') closeParagraph();
    else paragraph.push(line);
  }
  closeParagraph();
  return blocks;
}
