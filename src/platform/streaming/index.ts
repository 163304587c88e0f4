// React Native's own fetch hands the body over only when it is complete.
import { fetch } from 'expo/fetch';
import { toStreamedAnswer } from './streamed-answer';
import type { StreamedAnswer, StreamingRequest } from './types';

export type { StreamedAnswer, StreamingRequest } from './types';

export const postForStream = async (url: string, request: StreamingRequest): Promise<StreamedAnswer> =>
  toStreamedAnswer(await fetch(url, { ...request, method: 'POST' }));
