import { useRef } from 'react';
import { View } from 'react-native';
import { useSealedDocument } from './sealed-document';
import type { SealedWebViewProps } from './types';
import { useFrameMessages } from './use-frame-messages.web';

const BRIDGE = `window.ReactNativeWebView = { postMessage: function (text) { parent.postMessage(text, '*'); } };`;

export function SealedWebView(props: SealedWebViewProps) {
  const { title, scrolls = true, style } = props;
  const { source, receive } = useSealedDocument(props, BRIDGE);
  const frame = useRef<HTMLIFrameElement>(null);
  useFrameMessages(frame, receive);
  return (
    <View style={style}>
      <iframe
        key={source}
        ref={frame}
        srcDoc={source}
        title={title}
        // Never with allow-same-origin: the document would be the app, with its storage and its session.
        sandbox="allow-scripts"
        referrerPolicy="no-referrer"
        scrolling={scrolls ? undefined : 'no'}
        style={{ width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}
