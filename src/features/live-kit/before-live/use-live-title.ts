import { useEffect, useEffectEvent, useState } from 'react';
import { useLoginState } from '../session/use-login-state';
import { say } from '../toasts';
import { useGiven } from './use-given';

const MOST_BYTES = 100;

/** The live service counts in bytes of UTF-8. */
const isTooLong = (title: string) => new TextEncoder().encode(title).length > MOST_BYTES;

interface LiveTitleOptions {
  liveTitle?: string;
  /** Names an untitled live after its host. */
  useDefaultTitle: boolean;
  /** Also told of a title that nobody has typed. */
  onEditTitle?: (title: string) => void;
}

export function useLiveTitle({ liveTitle = '', useDefaultTitle, onEditTitle }: LiveTitleOptions) {
  const { loginUserInfo } = useLoginState();
  const [isTyped, setTyped] = useState(false);
  const [own, setOwn] = useGiven(isTyped ? '' : liveTitle);
  const defaultTitle = useDefaultTitle && !isTyped && (loginUserInfo?.nickname || loginUserInfo?.userID);
  const title = own || defaultTitle || '';

  const tellTitle = useEffectEvent(() => (title || isTyped) && onEditTitle?.(title));
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each title
  useEffect(() => void tellTitle(), [title]);

  function edit(text: string) {
    setTyped(true);
    if (isTooLong(text)) say('barrage.tooLong');
    setOwn(isTooLong(text) ? title : text);
  }
  return { title, edit };
}
