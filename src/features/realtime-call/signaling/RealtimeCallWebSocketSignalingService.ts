/*
 * Keeps a WebSocket open for invitation events and passes them on, parsed, along with changes of
 * the connection's state. Connecting and disconnecting each raise `connectionVersion`, by which
 * handlers and timers of an earlier connection know to stay silent. A lost socket is reopened
 * under the same version and with the same callbacks, until a disconnect.
 */
import {
  type RealtimeCallInvitationSystemEvent,
  realtimeCallInvitationSystemEventSchema,
} from '@orlavo/shared-types/realtime-call';
import { buildApiWebSocketUrl } from '@/core/addresses/server-address';
import { getErrorMessage } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { useAuthStore } from '@/store/auth.store';

const REOPEN_AFTER_MS = 2000;

interface SignalingCallbacks {
  onConnectionStateChange?(state: 'connecting' | 'connected' | 'disconnected'): void;
  onError?(error: Error): void;
  onEvent?(event: RealtimeCallInvitationSystemEvent): void;
}

/**
 * Passes the failure on when it has a message and otherwise makes an error from the given text.
 */
const errorOr = (failure: unknown, message: string) =>
  getErrorMessage(failure).trim() ? (failure as Error) : new Error(message);

/** One socket on which the server tells of the user's invitations. It reopens itself, and nothing is sent on it. */
export class RealtimeCallWebSocketSignalingService {
  private callbacks: SignalingCallbacks | null = null;
  /** Whatever was begun under an earlier one does nothing. */
  private connectionVersion = 0;
  private reconnectTimeout: (() => void) | null = null;
  private userId: string | null = null;
  private websocket: WebSocket | null = null;

  /** Never settles when it is overtaken before its socket opens. */
  async connect(
    callbacks: SignalingCallbacks,
    { expectedUserId }: { expectedUserId?: string } = {},
  ): Promise<void> {
    // Connecting (0) and open (1) count as alive, closing (2) and closed (3) don't.
    const isAlive = this.websocket && this.websocket.readyState <= WebSocket.OPEN;
    // The same user's live socket is kept and only the callbacks are exchanged; the new ones
    // aren't told the present state.
    if (isAlive && this.userId === expectedUserId) {
      this.callbacks = callbacks;
      return;
    }
    // Has no await inside, so it has finished clearing the fields before they are set below. The
    // former callbacks hear 'disconnected' first.
    void this.disconnect();
    this.callbacks = callbacks;
    this.connectionVersion += 1;
    this.userId = expectedUserId ?? null;
    callbacks.onConnectionStateChange?.('connecting');
    await this.openWebSocket(this.connectionVersion);
  }

  async disconnect(): Promise<void> {
    const { websocket, callbacks } = this;
    this.clearReconnectTimeout();
    this.callbacks = this.userId = this.websocket = null;
    this.connectionVersion += 1;
    callbacks?.onConnectionStateChange?.('disconnected');
    if (!websocket) return;
    // Otherwise the old socket could still report after the callbacks were told of the end.
    websocket.onopen = websocket.onmessage = websocket.onclose = null;
    websocket.onerror = () => {};
    websocket.close();
  }

  private async openWebSocket(version: number): Promise<void> {
    // Read at each opening, so a reopening uses the token that is valid by then.
    const token = useAuthStore.getState().authSession?.accessToken;
    if (!token) throw new Error('Realtime call signaling requires an authenticated session.');
    // The address holds the token: never log it.
    const websocket = new WebSocket(buildApiWebSocketUrl('/realtime-call/invitations/ws', { token }));
    this.websocket = websocket;
    const isCurrent = () => version === this.connectionVersion;

    // Settles with the first open or error. Later errors still reach `onError`, but rejecting
    // again has no effect.
    await new Promise<void>((resolve, reject) => {
      websocket.onopen = () => {
        if (!isCurrent()) return;
        this.callbacks?.onConnectionStateChange?.('connected');
        resolve();
      };
      // Broken JSON and events that don't fit the schema are dropped without a report.
      websocket.onmessage = ({ data }) => {
        try {
          const event = realtimeCallInvitationSystemEventSchema.parse(
            typeof data === 'string' ? JSON.parse(data) : data,
          );
          if (isCurrent()) this.callbacks?.onEvent?.(event);
        } catch {}
      };
      // Schedules nothing itself: a failed socket also closes, and `onclose` sees to the
      // reopening.
      websocket.onerror = (failure) => {
        if (!isCurrent()) return;
        const error = errorOr(failure, 'Unable to connect realtime call invitation updates.');
        this.callbacks?.onError?.(error);
        reject(error);
      };
      websocket.onclose = () => {
        if (!isCurrent()) return;
        this.callbacks?.onConnectionStateChange?.('disconnected');
        this.scheduleReconnect(version);
      };
    });
  }

  private scheduleReconnect(version: number) {
    // A failed reopening can ask for the next one twice, through its rejection and through
    // `onclose`. Clearing first leaves a single timer.
    this.clearReconnectTimeout();
    this.reconnectTimeout = systemClock.at(systemClock.now() + REOPEN_AFTER_MS, () => {
      if (version !== this.connectionVersion) return;
      this.callbacks?.onConnectionStateChange?.('connecting');
      // Also catches a missing token, so the attempts go on every two seconds until somebody is
      // signed in or the connection is ended.
      this.openWebSocket(version).catch((failure) => {
        if (version !== this.connectionVersion) return;
        this.callbacks?.onError?.(errorOr(failure, 'Unable to reconnect realtime call invitation updates.'));
        this.scheduleReconnect(version);
      });
    });
  }

  private clearReconnectTimeout() {
    this.reconnectTimeout?.();
    this.reconnectTimeout = null;
  }
}
