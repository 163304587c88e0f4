/*
 * Adds a socket to the listeners for new offers once its first message has shown a token, and
 * takes it off when it closes.
 */
import { marketingUpdateClientMessageSchema } from '@orlavo/shared-types/marketing';
import { personWithToken } from '../auth/sessions';
import type { Sandbox } from '../domain';
import { listeners, tell } from './updates';

export default function marketingUpdateRoutes({ store, hub }: Sandbox) {
  hub.open('/marketing/updates/ws', (socket) => {
    socket.once('close', () => store.get(listeners).delete(socket));
    socket.once('message', (frame) => {
      // Text that isn't JSON or doesn't fit the schema throws, so the socket closes without ever
      // becoming a listener.
      try {
        personWithToken(store, marketingUpdateClientMessageSchema.parse(JSON.parse(String(frame))).token);
      } catch {
        return socket.close();
      }
      store.get(listeners).add(socket);
      tell(socket, { type: 'ready' });
    });
  });
}
