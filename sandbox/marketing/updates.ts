import type { MarketingUpdateServerMessage } from '@orlavo/shared-types/marketing';
import type { WebSocket } from 'ws';
import { shelf } from '../store';

/** The sockets that have shown a token. */
export const listeners = shelf(() => new Set<WebSocket>());

export const tell = (socket: WebSocket, message: MarketingUpdateServerMessage) =>
  socket.send(JSON.stringify(message));
