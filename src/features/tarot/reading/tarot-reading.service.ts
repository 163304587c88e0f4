/*
 * Posts a request for a tarot reading and checks the answer against the shared schema before
 * handing out its reading; a mutation hook wraps the call for components.
 */
import { chatTarotReadingCreateResponseSchema, type TarotReading } from '@orlavo/shared-types/chat';
import { useMutation } from '@tanstack/react-query';
import { apiPost, buildApiUrl } from '@/services/api';

export interface TarotReadingRequest {
  conversationId: string;
  locale: string;
  spreadId: number;
  /** The reservation that pays for the reading. */
  tarotUsageOperationId?: string;
  topicId: number;
}

export async function drawTarotReading(body: TarotReadingRequest): Promise<TarotReading> {
  const answer = await apiPost(buildApiUrl('/chat/tarot/readings'), body);
  // An answer of the wrong shape throws here, so callers see it as a failed draw.
  return chatTarotReadingCreateResponseSchema.parse(answer).reading;
}

export const useTarotReadingMutation = () => useMutation({ mutationFn: drawTarotReading });
