/*
 * Builds the one HTML document that previews, waiting pages and finished reports share. The report
 * type picks the title, the summary and the header picture, and the caller's body goes between the
 * header and the script. Style, clouds and script go in raw, while titles, names and keywords pass
 * through html and are escaped. Inside a frame the page also posts its rounded scroll position to
 * its parent.
 */
import type { AppLocale } from '@orlavo/shared-types/common';
import { html, raw } from 'hono/html';
import type { ReportType } from '../catalog';
import { REPORT_TEXTS } from '../texts';

// The app lays its header and its button over the page: the text fades out under both.
const STYLE = `
* { box-sizing: border-box; }
html { background: #1b0838; scrollbar-width: none; }
body { margin: 0; color: #eadcff; font: 15px/1.7 system-ui, 'Noto Sans', 'Noto Sans CJK SC', 'Noto Sans Thai', 'Noto Sans Khmer', sans-serif; }
body::before, body.preview::after { content: ''; position: fixed; z-index: 2; left: 0; right: 0; pointer-events: none; }
body::before { top: 0; height: calc(84px + env(safe-area-inset-top)); background: linear-gradient(#1b0838 66%, #1b083800); }
body.preview::after { bottom: 0; height: 116px; background: linear-gradient(#1b083800, #1b0838 45%); }
header { position: relative; padding: calc(96px + env(safe-area-inset-top)) 24px 64px; text-align: center; overflow: hidden;
  background: radial-gradient(circle at 50% 185px, #ffc9b0 0 60px, #fc65b0 104px, #b85cf5 124px, #8d35ff 125px, #6a26cf 152px, #4b1c9c 153px, #3d1580 186px, #2b0c55 187px, #1b0838 420px); }
header img { width: 140px; height: 170px; border-radius: 70px 70px 14px 14px; border: 2px solid #ffd868; box-shadow: 3px 12px 18px #2b0f5599; }
header svg { position: absolute; left: 0; bottom: -1px; width: 100%; height: 56px; }
h1 { margin: 84px 0 4px; color: #fff6dc; font-size: 27px; line-height: 1.35; }
header p { margin: 0; }
.keywords { display: flex; flex-wrap: wrap; justify-content: center; gap: 8px; margin-top: 14px; }
.keywords span { padding: 2px 12px; border: 1px solid #d0902a; border-radius: 20px; color: #ffd868; font-size: 13px; }
main { max-width: 560px; margin: 0 auto; padding: 8px 16px 40px; }
.preview main { padding-bottom: 120px; }
section { margin-bottom: 18px; padding: 22px 20px 10px; border-radius: 22px; border-top: 1px solid #ffffff38;
  background: linear-gradient(#3d1580, #2b0c55 220px); box-shadow: 2px 9px 16px #10032499; }
h2 { display: flex; gap: 10px; align-items: baseline; margin: 0 0 12px; color: #fff6dc; font-size: 20px; line-height: 1.45; }
h2 small { color: #ffd868; font-size: 14px; }
h3 { margin: 18px 0 2px; color: #ffc9de; font-size: 15px; }
p { margin: 0 0 14px; }
.lead { color: #fff6dc; font-size: 17px; }
.passage { padding-left: 14px; border-left: 2px solid #8d35ff; }
blockquote { margin: 20px 0; padding: 16px 18px; border-radius: 16px; color: #351050; background: linear-gradient(135deg, #fff6dc, #ffc9de); }
ol { margin: 8px 0 14px; padding-left: 22px; }
li { margin-bottom: 8px; }
li::marker { color: #ffd868; font-weight: 700; }
.pillars { display: flex; gap: 8px; margin-bottom: 16px; }
.pillars div { display: grid; flex: 1; padding: 12px 0; border-radius: 30px 30px 10px 10px; text-align: center; background: #1b0838; }
.pillars b { font-size: 26px; line-height: 1.4; }
.element-0 { color: #7fe0b5; } .element-1 { color: #ff8fb8; } .element-2 { color: #ffc08a; } .element-3 { color: #fff0b8; } .element-4 { color: #9cc4ff; }
.elements { display: grid; grid-template-columns: auto 1fr auto; gap: 2px 12px; align-items: center; margin-bottom: 14px; font-size: 13px; }
.elements i { height: 8px; border-radius: 4px; background: currentColor; }
.months { display: flex; gap: 4px; align-items: flex-end; margin: 10px 0; font-size: 10px; text-align: center; }
.months div { display: grid; flex: 1; }
.months i { border-radius: 10px 10px 2px 2px; background: linear-gradient(#b85cf5, #4b1c9c); }
.months small { font-size: 12px; }
.months .best { color: #ffd868; } .months .best i { background: linear-gradient(#fff8d8, #e7a235); }
footer, .writing { padding: 12px 20px; text-align: center; }
footer small { color: #b9a2dd; }
.writing::before { content: '✦'; display: block; color: #ffd868; font-size: 30px; animation: glow 1.2s alternate infinite; }
@keyframes glow { to { opacity: 0.3; } }
@media (prefers-reduced-motion) { .writing::before { animation: none; } }`;

/**
 * The viewBox is stretched to the full width at the 56px that STYLE sets, hence
 * preserveAspectRatio none. The second path is drawn over the first in the page's own background
 * colour, so the header seems to melt into the text. It runs from x -2 to 392 and down to y 60,
 * outside the 390 by 56 box, so its gold stroke shows along the top edge only.
 */
const CLOUDS = `<svg viewBox="0 0 390 56" preserveAspectRatio="none" aria-hidden="true">
<path fill="#4b1c9c" d="M0 14q26-20 48 4 24-10 38 14 24-4 34 14h150q12-22 38-16 12-26 40-16 20-20 42-8v50H0z"/>
<path fill="#1b0838" stroke="#d0902a" stroke-width=".8" d="M-2 34q22-14 40 4 28-10 44 10h214q18-18 42-8 24-22 54-10v30H-2z"/></svg>`;

/** In a browser the app can't look into the page. */
const TELL_SCROLL = `
if (parent !== self) addEventListener('scroll', () => parent.postMessage('scrolled:' + Math.round(scrollY), '*'));`;

interface Page {
  /**
   * Also the file name of the header picture, so a new type needs its own webp under
   * /media/reports.
   */
  type: ReportType;
  locale: AppLocale;
  /** Under the title. */
  subtitle?: string;
  keywords?: string[];
  /**
   * Adds the fade at the bottom and more room under the text: 120px of padding against a fade of
   * 116px, so the last line can scroll clear of it. Change the two together.
   */
  isPreview?: boolean;
  /**
   * Takes what html returns, or an array of it. A plain string would be escaped, and its tags
   * would show as text.
   */
  body: unknown;
  /**
   * Runs in the same script element as TELL_SCROLL, after the body, so it finds every section in
   * place. It is inserted raw: pass constant code, never text from a reader, since a closing
   * script tag inside it would end the element.
   */
  script?: string;
}

export function reportPage({ type, locale, subtitle, keywords = [], isPreview, body, script = '' }: Page) {
  // The summary stands in when no subtitle is given. An empty subtitle counts as given, because ??
  // looks for null and undefined only.
  const [title, summary] = REPORT_TEXTS[type][locale];
  // Browsers don't decode entities inside style and script, so without raw the escaped quotes
  // would break the font names and the code.
  return html`<!doctype html>
<html lang="${locale}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
    <title>${title}</title>
    <style>${raw(STYLE)}</style>
  </head>
  <body class="${isPreview ? 'preview' : ''}">
    <header>
      <img src="/media/reports/${type}.webp" alt="" />
      <h1>${title}</h1>
      <p>${subtitle ?? summary}</p>
      <div class="keywords">${keywords.map((keyword) => html`<span>${keyword}</span>`)}</div>
      ${raw(CLOUDS)}
    </header>
    <main>${body}</main>
    <script>${raw(TELL_SCROLL + script)}</script>
  </body>
</html>`;
}
