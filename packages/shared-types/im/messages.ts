export type ImConversationType = 'chat' | 'group';

export interface ImImage {
  uri: string;
  fileSize: number;
  width: number;
  height: number;
}

/** A message as one of its readers sees it. */
export interface TencentNativeMessage {
  id: string;
  /** What history cursors and read marks name. */
  sdkMessageId: string;
  /** The other person's id, or the group's. */
  conversationId: string;
  conversationType: ImConversationType;
  from: string;
  to: string;
  text?: string;
  image?: ImImage;
  attributes: Record<string, unknown>;
  /** In milliseconds. */
  timestamp: number;
  direction: 'send' | 'receive';
  status: 'sending' | 'sent' | 'failed';
  /** The reader's own, or marked as read by them on any device. */
  isRead: boolean;
  /** Marked as read on this device. */
  localRead: boolean;
}

/** Newest first. The cursor is null on the last page. */
export interface ImHistoryPage {
  messages: TencentNativeMessage[];
  cursor: string | null;
}

export type ImConnectionState =
  'connected' | 'disconnected' | 'tokenWillExpire' | 'tokenDidExpire' | 'kickedOffline';

export interface ImTypingEvent {
  type: 'typing';
  typing: boolean;
  conversationId: string;
  conversationType: ImConversationType;
  from: string;
  attributes: Record<string, unknown>;
}

export type RtcEvent = { type: 'rtc' } & (
  | { name: 'left'; reason: number | string }
  | { name: 'remoteJoined' | 'remoteLeft'; userId: string }
  | { name: 'connection'; state: string }
  | { name: 'network'; localQuality: number; remoteQuality: number }
  | { name: 'audioRoute'; route: number }
  | { name: 'data'; userId: string; cmdId: number; data: number[] }
  | { name: 'error'; code: number; message: string }
);

export type CommunicationEvent =
  | { type: 'connection'; state: ImConnectionState }
  | { type: 'message'; message: TencentNativeMessage }
  | ImTypingEvent
  | RtcEvent;

export const COMMUNICATION_EVENTS = 'communication.events';

/** Pushes a delivery. Each person's are numbered from 1, so that a window notices a gap. */
export const IM_DELIVERIES = 'communication.deliveries';

export interface ImDelivery {
  number: number;
  message: TencentNativeMessage;
}

export interface ImMissedMessages {
  /** Names this run of the service. What a device keeps of another run is void. */
  epoch: string;
  messages: TencentNativeMessage[];
  /** The number of the last delivery so far. */
  latest: number;
}
