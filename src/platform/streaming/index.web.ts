import { toStreamedAnswer } from './streamed-answer';
import type { StreamedAnswer, StreamingRequest } from './types';

export type { StreamedAnswer, StreamingRequest, TextReader } from './types';

export const postForStream = async (url: string, request: StreamingRequest): Promise<StreamedAnswer> =>
  toStreamedAnswer(await fetch(url, { ...request, method: 'POST' }));
