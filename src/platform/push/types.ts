type Unsubscribe = () => void;

export interface LocalNotification {
  identifier: string;
  date: number;
  title: string | null;
  body: string | null;
  data: unknown;
}

export interface NotificationChannel {
  id: string;
  name: string;
  importance: 'default' | 'high' | 'max';
  vibrationPattern?: number[];
}

/** The system's tray. */
export interface LocalNotifications {
  onReceived(listener: (notification: LocalNotification) => void): Unsubscribe;
  onResponse(listener: (notification: LocalNotification) => void): Unsubscribe;
  getLastResponse(): Promise<LocalNotification | null>;
  clearLastResponse(): Promise<void>;
  listPresented(): Promise<LocalNotification[]>;
  dismiss(identifier: string): Promise<void>;
  present(
    content: { title: string | null; body: string | null; data: Record<string, unknown> },
    channelId: string,
  ): Promise<void>;
  setChannel(channel: NotificationChannel): Promise<void>;
  /** While the app is in front, a notification has its sound, badge, banner and entry, or none of them. */
  setForegroundHandler(isShown: (notification: LocalNotification) => boolean): void;
}

export interface NotificationSettings {
  /** False before Android 13, where there is no permission to ask for. */
  hasRuntimePermission: boolean;
  areEnabled(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  open(): Promise<void>;
  /** The device's token at Apple's push service; null elsewhere. */
  getApnsToken(): Promise<string | null>;
  /** By channel id. A channel that doesn't exist is passed over. */
  setChannelNames(names: Record<string, string>): Promise<void>;
}

export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: Record<string, unknown>;
}

/** On a device without the service, anything may fail with "MISSING_INSTANCEID_SERVICE". */
export interface Messaging {
  isDeviceRegistered(): boolean;
  registerDevice(): Promise<void>;
  getToken(): Promise<string>;
  getInitialMessage(): Promise<PushMessage | null>;
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}

export type ImPushEvent = 'message_received' | 'notification_clicked';
export type ImPushFailure = (code: number, message: string) => void;

/** The chat service's own pushes. A callback may never come. */
export interface ImPush {
  /** Null where the build has none. */
  getClientConfig(): { sdkAppId: number; appKey: string } | null;
  /** A tap from before the app listened, once. */
  consumePendingOpen(): unknown;
  registerPush(sdkAppId: number, appKey: string, onSuccess: () => void, onError: ImPushFailure): void;
  getRegistrationID(callback: (id: string) => void): void;
  unRegisterPush(onSuccess: () => void, onError: ImPushFailure): void;
  disablePostNotificationInForeground(disabled: boolean): void;
  addPushListener(event: ImPushEvent, listener: (payload: unknown) => void): Unsubscribe;
}
