import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Hears this frame's window, and no other. */
export function useFrameMessages(
  frame: RefObject<HTMLIFrameElement | null>,
  onMessage?: (message: string) => void,
) {
  const latest = useRef(onMessage);
  latest.current = onMessage;

  useLayoutEffect(() => {
    const hear = ({ source, data }: MessageEvent) => {
      if (!source || source !== frame.current?.contentWindow) return;
      latest.current?.(typeof data === 'string' ? data : JSON.stringify(data));
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [frame]);
}
