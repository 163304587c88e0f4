/**
 * Turns paragraphs made up of images alone into flex rows, using regular expressions on the HTML
 * text. Each image becomes an item that carries its requested width, and the paragraph's text
 * alignment becomes the row's justify-content. Other markup passes through as it was. Quoted
 * values are matched whole here, so a '>' inside one doesn't end the tag.
 */
const ATTRIBUTES = `(?:"[^"]*"|'[^']*'|[^'"<>])*`;
/**
 * The global flag keeps a position between calls of exec or test. It is used with match, which
 * starts afresh.
 */
const IMAGE = new RegExp(`<img(?=[\\s/>])${ATTRIBUTES}>`, 'gi');
const PARAGRAPH_OF_IMAGES = new RegExp(`<p(\\s${ATTRIBUTES})?>((?:\\s*${IMAGE.source})+)\\s*</p>`, 'gi');
const STYLE = /\sstyle\s*=\s*(?:"([^"]*)"|'([^']*)')/i;
/**
 * The property must follow the start or a semicolon, which keeps max-width from matching. The
 * first group holds that separator so that toItem can put it back.
 */
const WIDTH = /(^|;)\s*width\s*:([^;]*)/i;
const TEXT_ALIGN = /(?:^|;)\s*text-align\s*:([^;]*)/i;

const FILL_ITEM = 'width: 100%; max-width: 100%; height: auto; display: block';
const JUSTIFY = new Map([
  ['left', 'flex-start'],
  ['start', 'flex-start'],
  ['right', 'flex-end'],
  ['end', 'flex-end'],
  ['center', 'center'],
]);
const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const styleAttribute = (style: string) =>
  ` style="${style.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign)}"`;
const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('; ');

function styleOf(tag: string): string {
  const [, doubleQuoted, singleQuoted] = STYLE.exec(tag) ?? [];
  return doubleQuoted ?? singleQuoted ?? '';
}

/**
 * The closing '>' or '/>' is cut off and written again as ' />'. The style is replaced through a
 * function because a '$' in a plain replacement string would have a special meaning.
 */
export function setStyleAttribute(tag: string, style: string): string {
  const open = tag.replace(/\s*\/?>$/, '');
  const attribute = styleAttribute(style.trim());
  return `${STYLE.test(open) ? open.replace(STYLE, () => attribute) : open + attribute} />`;
}

/** The item takes the width that the image asked for, and the image fills it. */
function toItem(image: string) {
  const style = styleOf(image);
  const width = WIDTH.exec(style)?.[2]?.trim();
  // Taking the width out of 'color:red;width:40%;margin:0' leaves 'color:red;;margin:0', and the
  // doubled semicolon is then folded into one.
  const rest = style
    .replace(WIDTH, '$1')
    .replace(/;(\s*;)+/g, ';')
    .replace(/^\s*;|;\s*$/g, '')
    .trim();
  // The filling declarations come last, so they win over an earlier max-width or height of the
  // image.
  const filling = setStyleAttribute(image, joined(rest, FILL_ITEM));
  const sized = width ? styleAttribute(`width: ${width}`) : '';
  return { width, html: `<span class="article-image-row__item"${sized}>${filling}</span>` };
}

/**
 * 'text-align:right;' becomes 'text-align:right; justify-content: flex-end'. An alignment that is
 * not in the map adds nothing.
 */
function rowStyle(paragraphStyle: string): string {
  const justify = JUSTIFY.get(TEXT_ALIGN.exec(paragraphStyle)?.[1]?.trim().toLowerCase() ?? '');
  return joined(paragraphStyle.replace(/[;\s]+$/, '').trim(), justify && `justify-content: ${justify}`);
}

/** Sets the images of a paragraph that holds nothing else side by side. */
export const normalizeFragmentHtml = (fragment: string): string =>
  fragment.replace(PARAGRAPH_OF_IMAGES, (paragraph, attributes: string = '', content: string) => {
    const items = (content.match(IMAGE) ?? []).map(toItem);
    // A lone image without a width gains nothing from a row, so its paragraph is returned as it
    // came.
    if (items.length === 1 && !items[0]?.width) return paragraph;
    const style = rowStyle(styleOf(attributes));
    const own = attributes.replace(STYLE, '') + (style && styleAttribute(style));
    const row = items.map(({ html }) => html).join('');
    return `<div class="article-image-row" data-image-count="${items.length}"${own}>${row}</div>`;
  });
