import { useMemo } from 'react';
import { newUuid } from '../ids';
import type { SealedWebViewProps } from './types';

const LINK_MARK = 'pressed-link:';

// Every click is taken, as a link can hide in a closed shadow tree. Only a summary keeps its effect.
const TAKE_CLICKS = `addEventListener('click', function (event) {
  event.preventDefault();
  var link = event.target.closest('a[href], area[href]');
  var details = event.target.closest('details > summary');
  if (link) ReactNativeWebView.postMessage('${LINK_MARK}' + link.href);
  else if (details) details.parentNode.open = !details.parentNode.open;
}, true);`;

const policy = (nonce: string) =>
  [
    "default-src 'none'",
    `script-src 'nonce-${nonce}'`,
    "style-src 'unsafe-inline'",
    'img-src https: http: data:',
    'media-src https: http:',
    'font-src https: data:',
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ');

/** The policy and the one script that it admits come before the first letter from outside. */
function seal(html: string, script: string, bridge: string): string {
  const nonce = newUuid();
  return [
    `<!doctype html><meta http-equiv="Content-Security-Policy" content="${policy(nonce)}">`,
    `<script nonce="${nonce}">${bridge}${TAKE_CLICKS}`,
    `addEventListener('DOMContentLoaded', function () {${script}\n});</script>`,
    // No policy stops a document from refreshing itself into another page.
    html.replace(/http-equiv(?=\s*=)/gi, 'data-equiv'),
  ].join('');
}

/** `bridge` defines the object that the document posts through, where the web view brings none. */
export function useSealedDocument({ html, script = '', onMessage, onLink }: SealedWebViewProps, bridge = '') {
  const source = useMemo(() => seal(html, script, bridge), [html, script, bridge]);

  function receive(message: string) {
    if (!message.startsWith(LINK_MARK)) return onMessage?.(message);
    const url = message.slice(LINK_MARK.length);
    if (/^https?:\/\//i.test(url)) onLink?.(url);
  }

  return { source, receive };
}
