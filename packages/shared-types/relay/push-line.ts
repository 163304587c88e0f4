/** The socket on which the sandbox, in the place of the push services, reaches a browser. */
export const PUSH_LINE_PATH = '/push/ws';

export interface DeliveredPush {
  id: string;
  /** The messaging service, or the chat service's own pushes. */
  road: 'messaging' | 'im';
  title: string;
  body: string;
  data: Record<string, string>;
  /** No window was open when it was sent. */
  hasWaited: boolean;
}
