/** Messages of a live room's chat: the new one, or all that a newcomer may see. The door keeps the list. */
export const LIVE_MESSAGES = 'live.messages';

export interface LiveMessage {
  liveID: string;
  messageID: string;
  sequence: number;
  timestampInSecond: number;
  /** 0 for a text, 1 for a custom message. */
  messageType: 0 | 1;
  sender: { userID: string; userName: string; nickname: string; avatarURL: string };
  textContent?: string;
  businessID?: string;
  data?: string;
}

export interface LiveMessages {
  liveID: string;
  messages: LiveMessage[];
}

/** What somebody on a seat sends now: the seats show it to everybody. */
export const LIVE_DEVICES = 'live.reportDevices';

/** The transcriber's events. */
export const LIVE_CAPTION_EVENTS = 'live.caption.events';
