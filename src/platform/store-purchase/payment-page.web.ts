import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import { subscribeBackKey } from '../back-key';

export const paymentSiteUrl = (path: string, query: Record<string, string>): string =>
  `${resolveServerAddress(buildSettings.webBaseUrl + path)}?${new URLSearchParams(query)}`;

/**
 * Lays the page of whoever takes the money over the app, and gives the message that it ends with: null when it
 * was closed without one. It is a frame, since a browser blocks a window that opens long after the tap.
 */
export function showPaymentPage<Answer>(url: string, signal?: AbortSignal): Promise<Answer | null> {
  if (signal?.aborted) return Promise.resolve(null);
  const frame = Object.assign(document.createElement('iframe'), { src: url, title: 'Payment' });
  frame.dataset.testid = 'payment-page';
  // Never with allow-same-origin: the app's session lies there.
  frame.sandbox.add('allow-scripts', 'allow-forms');
  frame.style.cssText = 'display:block;width:min(340px,88vw);height:min(420px,88vh);border:0';
  const dialog = document.createElement('dialog');
  dialog.style.cssText =
    'max-width:none;max-height:none;padding:0;border:0;border-radius:24px;box-shadow:0 0 0 100vmax #0f172a80';
  dialog.append(frame);
  document.body.append(dialog);
  dialog.showModal();

  return new Promise((resolve) => {
    const listening = new AbortController();
    const unsubscribe = subscribeBackKey(() => {
      end(null);
      return true;
    });
    function end(answer: Answer | null) {
      listening.abort();
      unsubscribe();
      dialog.remove();
      resolve(answer);
    }
    const receive = ({ source, data }: MessageEvent) => source === frame.contentWindow && end(data);
    window.addEventListener('message', receive, { signal: listening.signal });
    dialog.addEventListener('close', () => end(null), { signal: listening.signal });
    signal?.addEventListener('abort', () => end(null), { signal: listening.signal });
  });
}
