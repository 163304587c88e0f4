import type { StreamedAnswer, TextReader } from './types';

type ResponseInPieces = Pick<Response, 'status' | 'json'> & { body: ReadableStream<Uint8Array> | null };

export const toStreamedAnswer = (response: ResponseInPieces): StreamedAnswer => ({
  status: response.status,
  readJson: () => response.json(),
  readText: () => response.body && createTextReader(response.body),
});

function createTextReader(body: ReadableStream<Uint8Array>): TextReader {
  const reader = body.getReader();
  // Keeps the first bytes of a character whose last ones are still to come.
  const decoder = new TextDecoder();
  let isOver = false;

  return {
    async read() {
      if (isOver) return null;
      const { done, value } = await reader.read();
      if (!done) return decoder.decode(value, { stream: true });
      isOver = true;
      return decoder.decode() || null;
    },
    cancel() {
      reader.cancel().catch(() => {});
    },
  };
}
