import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppWebViewProps } from './types';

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
async function canReach(url: string, signal: AbortSignal): Promise<boolean> {
  try {
    const answer = await fetch(url, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal });
    return answer.type === 'opaque' || answer.ok;
  } catch {
    return signal.aborted;
  }
}

// Another address from outside starts a new history.
export const AppWebView = (props: AppWebViewProps) => <Frame key={props.url} {...props} />;

function Frame({ url, ref, title, style, ...events }: AppWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(events);
  latest.current = events;

  // The pages visited in the frame. One that can't be looked into is known by the address before it.
  const history = useRef<string[]>([]);
  const [visit, setVisit] = useState({ url, count: 0 });
  const open = (next: string) => setVisit(({ count }) => ({ url: next, count: count + 1 }));

  useImperativeHandle(ref, () => ({
    goBack: () => {
      history.current.pop();
      open(history.current.pop() ?? url);
    },
    reload: () => open(history.current.pop() ?? url),
  }));

  useEffect(() => {
    const request = new AbortController();
    latest.current.onLoadStart?.();
    canReach(visit.url, request.signal).then((isReached) => {
      if (!isReached) latest.current.onLoadFailed?.();
    });
    return () => request.abort();
  }, [visit]);

  useEffect(() => {
    const onMessage = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      latest.current.onMessage?.(typeof data === 'string' ? data : JSON.stringify(data));
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  }, []);

  const onLoad = () => {
    const page = frame.current && readPage(frame.current);
    const current = page?.url ?? history.current.at(-1) ?? visit.url;
    history.current.push(current);
    page?.document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest?.('a');
      if (link && latest.current.shouldLoad?.(link.href) === false) event.preventDefault();
    });
    latest.current.onLoadEnd?.();
    latest.current.onNavigate?.({ url: current, canGoBack: history.current.length > 1 });
  };

  return (
    <View style={[styles.view, style]}>
      <iframe
        // A new frame leaves no entry in the browser's own history.
        key={visit.count}
        ref={frame}
        src={visit.url}
        title={title ?? visit.url}
        sandbox="allow-scripts allow-same-origin allow-forms"
        onLoad={onLoad}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: '#FFFFFF' } });
