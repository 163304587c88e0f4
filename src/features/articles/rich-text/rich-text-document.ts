/*
 * Builds the HTML page shown for a rich-text article, and the script that reports its height. The
 * script measures on start, on load and error events, on resizes and when the body changes size,
 * and posts the height as a string. Growing the frame can itself cause another measurement; the
 * comparison with the last posted value ends that exchange once the height settles.
 */
import { normalizeFragmentHtml } from './image-rows';

/**
 * Row alignment depends on the inline style written by image-rows. Both outer margins are auto,
 * which centres the items; the style selectors then look for the words flex-start or flex-end and
 * set one margin to 0. For a right-aligned row the last item's margin is 0 and the first one's
 * auto margin pushes the items to the right. Other wording in that inline style would leave the
 * row centred.
 */
const STYLE_SHEET = `
html, body {
  margin: 0; padding: 0; background: transparent; color: #4D4262;
  font: 16px/28px -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, system-ui, sans-serif;
  letter-spacing: 0.1px; -webkit-text-size-adjust: 100%; -webkit-font-smoothing: antialiased;
  overflow-wrap: break-word; overflow: hidden;
}
* { scrollbar-width: none; }
::-webkit-scrollbar { display: none; }
body { padding-top: 4px; }
h2, h3, h4 { margin: 0 0 12px; color: #1F1830; font-size: 16px; font-weight: 600; line-height: 1.35; }
h2 { font-size: 24px; letter-spacing: -0.3px; }
h3 { font-size: 20px; }
p, ul, ol, blockquote { margin: 0 0 12px; }
p:last-child, ul:last-child, ol:last-child, blockquote:last-child { margin-bottom: 0; }
strong, b { color: #241B3A; font-weight: 600; }
em, i { font-style: italic; }
a { color: #7A5DE8; text-decoration: none; }
ul, ol { padding-left: 22px; }
li { margin-bottom: 8px; }
li::marker { color: #7A5DE8; }
blockquote { padding: 2px 0 2px 14px; border-left: 3px solid #C9B6FF; color: #584E6E; }
img { display: block; width: 100%; max-width: 100%; height: auto; margin: 4px 0 12px; border-radius: 4px; }
.article-image-row {
  /* Too wide a row would lose its beginning to any other, so its items are moved by their margins. */
  display: flex; flex-wrap: nowrap; justify-content: flex-start !important;
  gap: 8px; margin: 4px 0 12px; overflow-x: auto;
}
.article-image-row__item { display: block; flex: none; max-width: 100%; }
.article-image-row__item:first-child { margin-left: auto; }
.article-image-row__item:last-child { margin-right: auto; }
.article-image-row[style*="flex-start"] > :first-child { margin-left: 0; }
.article-image-row[style*="flex-end"] > :last-child { margin-right: 0; }
.article-image-row__item img { margin: 0; }
hr { margin: 16px 0; border: 0; border-top: 1px solid #EEE4FF; }`;

/**
 * Image paragraphs are rewritten before the fragment goes into the body, because the row rules
 * above match only the classes which that step adds.
 */
export const buildArticleRichTextHtml = (fragment: string): string => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>${STYLE_SHEET}</style>
</head>
<body>${normalizeFragmentHtml(fragment)}</body>
</html>`;

/** Posts the document's height whenever it changes, at most once in a frame. */
export const ARTICLE_RICH_TEXT_HEIGHT_SCRIPT = `(function () {
  var posted = 0;
  var isScheduled = false;

  function heightOf(element) {
    return element ? Math.max(element.scrollHeight, element.offsetHeight) : 0;
  }

  function measure() {
    isScheduled = false;
    if (!window.ReactNativeWebView) return;
    var height = Math.max(heightOf(document.body), heightOf(document.documentElement));
    if (!height || height === posted) return;
    posted = height;
    window.ReactNativeWebView.postMessage(String(height));
  }

  function schedule() {
    if (isScheduled) return;
    isScheduled = true;
    requestAnimationFrame(measure);
  }

  schedule();
  addEventListener('load', schedule);
  addEventListener('resize', schedule);
  // An image's events don't bubble, but they can be caught on their way down.
  document.addEventListener('load', schedule, true);
  document.addEventListener('error', schedule, true);
  if (window.ResizeObserver) new ResizeObserver(schedule).observe(document.body || document.documentElement);
})();
true;`;
