/*
 * Pins down the exact markup that normalizeFragmentHtml writes for paragraphs of images, and the
 * fragments it must return untouched.
 */
import { expect, it } from 'vitest';
import { normalizeFragmentHtml } from './image-rows';

/**
 * Has to match the declarations in image-rows character for character, since the expected markup
 * is compared as a whole.
 */
const FILL = 'width: 100%; max-width: 100%; height: auto; display: block';

// Also covers an upper-case tag, a max-width that must not be taken for the width, and a '>'
// inside a quoted alt that must not end the tag.
it('sets the images of a paragraph in a row, and moves their widths to its items', () => {
  const fragment = `<P id="x" style="text-align:right;"><img src="a" style="max-width:50%;width:40%"> <img alt="1 > 0" src="b"/></P>`;
  expect(normalizeFragmentHtml(fragment)).toBe(
    '<div class="article-image-row" data-image-count="2" id="x" style="text-align:right; justify-content: flex-end">' +
      `<span class="article-image-row__item" style="width: 40%"><img src="a" style="max-width:50%; ${FILL}" /></span>` +
      `<span class="article-image-row__item"><img alt="1 > 0" src="b" style="${FILL}" /></span></div>`,
  );
});

it('escapes what it writes into an attribute', () => {
  expect(normalizeFragmentHtml(`<p><img style='width:1px"><b>'></p>`)).toContain(
    'style="width: 1px&quot;&gt;&lt;b&gt;"',
  );
});

// In turn: a single image with no width of its own, a paragraph that also holds text, and a tag
// that merely begins with p.
it.each([
  '<p><img src="a" style="max-width:50%"></p>',
  '<p><img src="a"><img src="b"> and</p>',
  '<pre><img><img></pre>',
])('leaves %s alone', (fragment) => expect(normalizeFragmentHtml(fragment)).toBe(fragment));
