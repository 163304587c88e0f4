import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppWebViewProps } from './types';
import { useFrameMessages } from './use-frame-messages.web';

export { SealedWebView } from './sealed.web';
export type { AppWebViewHandle, AppWebViewProps } from './types';

// The page of a frame on the app's own origin; a browser lets nobody look into any other.
function readPage(frame: HTMLIFrameElement): { url: string; document: Document } | null {
  try {
    const { contentWindow, contentDocument } = frame;
    if (!contentWindow || !contentDocument) return null;
    return { url: contentWindow.location.href, document: contentDocument };
  } catch {
    return null;
  }
}

// A frame tells nobody that its page failed to load.
async function canReach(url: string): Promise<boolean> {
  try {
    const answer = await fetch(url, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' });
    return answer.type === 'opaque' || answer.ok;
  } catch {
    return false;
  }
}

// Another address from outside starts a new history.
export const AppWebView = (props: AppWebViewProps) => <Frame key={props.url} {...props} />;

function Frame({ url, ref, title, style, seamless, ...events }: AppWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(events);
  latest.current = events;

  // The address in the frame, as far as it can be known, and whether it answers.
  const current = useRef({ url, isReached: Promise.resolve(true) });
  // Pages opened from others: the browser keeps them in the history of the whole window.
  const depth = useRef(-1);
  const isGoingBack = useRef(false);
  const isReloading = useRef(false);

  const startLoading = useRef((next: string) => {
    latest.current.onLoadStart?.();
    current.current = { url: next, isReached: canReach(next) };
  }).current;

  useEffect(() => startLoading(url), [url, startLoading]);

  useImperativeHandle(ref, () => ({
    goBack: () => {
      isGoingBack.current = true;
      window.history.back();
    },
    reload: () => {
      if (!frame.current) return;
      isReloading.current = true;
      startLoading(current.current.url);
      if (readPage(frame.current)) frame.current.contentWindow?.location.reload();
      else frame.current.src = current.current.url;
    },
    postMessage: (message) => frame.current?.contentWindow?.postMessage(message, originOf(url)),
  }));

  useFrameMessages(frame, events.onMessage);

  const onLoad = async () => {
    if (isGoingBack.current) depth.current -= 1;
    else if (!isReloading.current) depth.current += 1;
    isGoingBack.current = false;
    isReloading.current = false;

    const page = frame.current && readPage(frame.current);
    if (page && page.url !== current.current.url) {
      current.current = { url: page.url, isReached: canReach(page.url) };
    }
    page?.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest?.('a');
      if (link && latest.current.shouldLoad?.(link.href) === false) event.preventDefault();
    });
    page?.document.addEventListener('scroll', () =>
      latest.current.onScroll?.(page.document.defaultView?.scrollY ?? 0),
    );

    const { url: address, isReached } = current.current;
    latest.current.onNavigate?.({ url: address, canGoBack: depth.current > 0 });
    if (!(await isReached)) latest.current.onLoadFailed?.();
    latest.current.onLoadEnd?.();
  };

  return (
    <View style={[styles.view, !seamless && styles.ground, style]}>
      <iframe
        ref={frame}
        src={url}
        title={title ?? url}
        // Strangers may neither replace the app nor open windows.
        sandbox={isOwnOrigin(url) ? undefined : 'allow-scripts allow-same-origin allow-forms'}
        onLoad={onLoad}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}

const originOf = (url: string) => new URL(url, window.location.href).origin;
const isOwnOrigin = (url: string) => originOf(url) === window.location.origin;

const styles = StyleSheet.create({ view: { flex: 1 }, ground: { backgroundColor: '#FFFFFF' } });
