import { useEffect, useState } from 'react';
import { getUserId } from '@/store/auth.store';
import { markNotificationRead } from '../list/notifications.service';
import { refreshNotifications } from '../list/refresh-notifications';

/** Tells the server at once what has been seen. On the page it stays marked as new until the page is left. */
export function useReadWhenSeen(unreadIds: string[]) {
  const [marks] = useState(() => new Map<string, Promise<unknown>>());

  useEffect(() => {
    for (const id of unreadIds)
      if (!marks.has(id))
        marks.set(
          id,
          markNotificationRead(id).catch(() => {}),
        );
  });

  useEffect(
    () => () => {
      const userId = getUserId();
      if (!userId || marks.size === 0) return;
      void Promise.all(marks.values()).then(() => {
        if (getUserId() === userId) refreshNotifications(userId);
      });
    },
    [marks],
  );
}
