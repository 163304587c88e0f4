import type { CommunicationEvent } from '@orlavo/shared-types/im';
import type { ListenerHandle } from '@/platform/live-bridge';
import { decode } from './decode';
import { addListener, callAPI } from './HybridBridge';

/** Has no time-out and no retry. A refusal rejects with the answer's numeric `code`. */
export async function callCommunicationAPI<Data = unknown>(name: string, params?: object): Promise<Data> {
  const { code, message, data } = await callAPI({ api: `communication.${name}`, params });
  if (code !== 0) throw Object.assign(new Error(message || 'TENCENT_COMMUNICATION_FAILED'), { code });
  return data as Data;
}

/** Messages, typing, the connection's state and the events of a call. */
export function subscribeCommunication(callback: (event: CommunicationEvent) => void): ListenerHandle {
  const handle = addListener('communication.events', (event) =>
    callback(decode(event) as CommunicationEvent),
  );
  if (!handle) throw new Error('TENCENT_COMMUNICATION_UNAVAILABLE');
  return handle;
}
