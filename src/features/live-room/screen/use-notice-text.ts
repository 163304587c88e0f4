/*
 * Turns a notice of the room into the line shown in the chat. A notice with its own text is passed
 * on as it is; others are worded from their kind, where whatever isn't a welcome reads as a
 * follow.
 */
import { useCallback } from 'react';
import { isolateText } from '@/core/text/isolate-text';
import type { LiveRoomNotice } from '@/features/live-kit/chat/notices';
import { useTranslation } from '@/i18n';

/** The words of what the room itself says in the chat. */
export function useLiveRoomNoticeText() {
  const { t } = useTranslation('tencentLive');
  return useCallback(
    (notice: LiveRoomNotice) => {
      if ('text' in notice) return notice.text;
      const { kind, userName } = notice;
      return kind === 'welcome'
        ? t('info.welcome', { name: userName })
        : `${isolateText(userName)} ${t('info.followedHost')}`;
    },
    [t],
  );
}
