/*
 * Connects the stream to the app's session and network.
 */
import { postForStream } from '@/platform/streaming';
import { captureAuthGeneration, refreshCurrentAuthSession } from '@/services/auth';
import { useAuthStore } from '@/store/auth.store';
import { createDialogueStream } from './create-dialogue-stream';

export const { streamDialogueRequest, streamChatDialogue } = createDialogueStream({
  post: postForStream,
  captureAuthGeneration,
  // Read from the store at each request, so a token renewed since the module loaded is used.
  getAccessToken: () => useAuthStore.getState().authSession?.accessToken,
  refreshAccessToken: async () => (await refreshCurrentAuthSession())?.accessToken,
});
