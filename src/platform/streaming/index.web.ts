import { toStreamedAnswer } from './streamed-answer';
import type { StreamedAnswer, StreamingRequest } from './types';

export type { StreamedAnswer, StreamingRequest } from './types';

export async function postForStream(url: string, request: StreamingRequest): Promise<StreamedAnswer> {
  // To begin a request holds a browser up for milliseconds: what was asked is rendered first.
  await new Promise((resolve) => setTimeout(resolve));
  return toStreamedAnswer(await fetch(url, { ...request, method: 'POST' }));
}
