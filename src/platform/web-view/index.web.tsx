import { useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppWebViewProps } from './types';
import { useFrameMessages } from './use-frame-messages.web';

export { SealedWebView } from './sealed.web';
export type { AppWebViewHandle, AppWebViewProps } from './types';

// How a page of our own site tells how far it is scrolled.
const SCROLLED = /^scrolled:(\d+)$/;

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
  const isOwn = originOf(url) === window.location.origin;
  const latest = useRef(events);
  latest.current = events;

  const isReached = useRef(Promise.resolve(true));
  // Pages opened from others: the browser keeps them in the history of the whole window.
  const depth = useRef(-1);
  const isGoingBack = useRef(false);
  const isReloading = useRef(false);

  const startLoading = useCallback(() => {
    latest.current.onLoadStart?.();
    isReached.current = canReach(url);
  }, [url]);
  useEffect(startLoading, [startLoading]);

  useImperativeHandle(ref, () => ({
    goBack: () => {
      isGoingBack.current = true;
      window.history.back();
    },
    reload: () => {
      if (!frame.current) return;
      isReloading.current = true;
      startLoading();
      frame.current.src = url;
    },
    postMessage: (message) => frame.current?.contentWindow?.postMessage(message, isOwn ? '*' : originOf(url)),
  }));

  useFrameMessages(frame, (message) => {
    const offset = SCROLLED.exec(message)?.[1];
    if (offset) events.onScroll?.(Number(offset));
    else events.onMessage?.(message);
  });

  const onLoad = async () => {
    if (isGoingBack.current) depth.current -= 1;
    else if (!isReloading.current) depth.current += 1;
    isGoingBack.current = false;
    isReloading.current = false;

    latest.current.onNavigate?.({ url, canGoBack: depth.current > 0 });
    if (!(await isReached.current)) latest.current.onLoadFailed?.();
    latest.current.onLoadEnd?.();
  };

  return (
    <View style={[styles.view, !seamless && styles.ground, style]}>
      <iframe
        ref={frame}
        src={url}
        title={title ?? url}
        // No page may replace the app, open windows or other apps, or have the app's origin, where the session lies.
        sandbox={`allow-scripts allow-forms${isOwn ? '' : ' allow-same-origin'}`}
        onLoad={onLoad}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}

const originOf = (url: string) => new URL(url, window.location.href).origin;

const styles = StyleSheet.create({ view: { flex: 1 }, ground: { backgroundColor: '#FFFFFF' } });
