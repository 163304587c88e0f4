/*
 * Accepts analytics events and drops them unread; only the second route calls `signedIn`.
 */
import type { Sandbox } from '../server';

export default function behaviour({ api, signedIn }: Sandbox) {
  api.post('/behavior-analytics/events', (c) => c.json({ accepted: true }));
  api.post('/behavior-analytics/user-events', (c) => {
    signedIn(c);
    return c.json({ accepted: true });
  });
}
