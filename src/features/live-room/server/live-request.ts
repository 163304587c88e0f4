/*
 * Sends the requests of the live features with shared settings and lets only answers through that
 * their contract can parse.
 */
import { type ApiRequestOptions, apiGet, apiPost, buildApiUrl } from '@/services/api';

/**
 * Anything with a `parse` that throws on a wrong value, such as a schema.
 */
interface Contract<Value> {
  parse(value: unknown): Value;
}

const LIVE_ROOM_REQUEST: ApiRequestOptions = {
  timeout: 8000,
  skipGlobalErrorToast: true,
  // Says which live rooms this app can show.
  headers: { 'X-Live-Room-Capabilities': 'tencent-voice-v1,tencent-room-password-v1' },
};

export async function getFromLive<Answer>(
  path: string,
  answer: Contract<Answer>,
  options?: ApiRequestOptions,
): Promise<Answer> {
  // The caller's options win over the shared ones. They are merged one level deep, so `headers`
  // given here would replace the capabilities header, not join it.
  return answer.parse(await apiGet(buildApiUrl(path), { ...LIVE_ROOM_REQUEST, ...options }));
}

export async function postToLive<Answer>(
  path: string,
  body: unknown,
  answer: Contract<Answer>,
  options?: ApiRequestOptions,
): Promise<Answer> {
  return answer.parse(await apiPost(buildApiUrl(path), body, { ...LIVE_ROOM_REQUEST, ...options }));
}
