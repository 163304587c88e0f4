/*
 * Builds the chat operations in which the device takes part. Each one first asks for the current
 * user's local messages and, without them, answers that a login is needed. Those that reach the
 * service for an answer worth keeping go through one helper, which notes a success on the device
 * only while the same store is still current. History marked as local is read from the device
 * alone, and a failed message is only written there.
 */
import {
  type ImHistoryPage,
  imConversationSchema,
  imHistorySchema,
  imInsertFailedSchema,
  imMarkMessagesReadSchema,
  type TencentNativeMessage,
} from '@orlavo/shared-types/im';
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import { resolveMediaUrl } from '@/core/addresses/media-url';
import type { Relay } from '../../relay';
import type { NativeResponse } from '../types';
import type { LocalMessages } from './local-messages';
import { isSuccess, type Operations, succeed } from './operation';

const UPLOAD_LIMIT_MS = 60_000;
const NOT_LOGGED_IN = { code: RELAY_CODE.notLoggedIn, message: 'Log in first' };
const UPLOAD_FAILED = { code: RELAY_CODE.disconnected, message: 'The picture could not be uploaded' };

const imageSchema = imConversationSchema.extend({ path: z.string() });

async function upload(address: string, picture: Blob): Promise<boolean> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), UPLOAD_LIMIT_MS);
  const request = {
    method: 'PUT',
    headers: { 'Content-Type': picture.type },
    body: picture,
    signal: abort.signal,
  };
  // A network error and the abort at the time limit both reject, and both become null here. The
  // caller then sees false, as it does for a status outside 200 to 299.
  const answer = await fetch(resolveMediaUrl(address), request).catch(() => null);
  clearTimeout(timer);
  return answer?.ok === true;
}

/** The operations in which the device has a part. Typing, groups and translation go to the service as they are. */
export function createMessageOperations(relay: Relay, getLocal: () => LocalMessages | undefined): Operations {
  // The store is looked up at each call and not when the table is built, so the operations follow
  // a login or logout without being made anew.
  const withLocal =
    (work: (params: unknown, local: LocalMessages) => NativeResponse | Promise<NativeResponse>) =>
    (params: unknown) => {
      const local = getLocal();
      return local ? work(params, local) : NOT_LOGGED_IN;
    };

  /** Calls the service, and notes its answer on the device, unless the user has gone meanwhile. */
  async function ask<Data>(local: LocalMessages, name: string, params: unknown, note: (data: Data) => void) {
    // A picture takes a fetch, a service call and an upload before it gets here. If the user
    // changed in that time, the message would otherwise go out under the next login.
    if (getLocal() !== local) return NOT_LOGGED_IN;
    const answer = await relay.call(`communication.${name}`, params);
    if (isSuccess(answer) && getLocal() === local) note(answer.data as Data);
    return answer;
  }

  const send = (local: LocalMessages, name: string, params: unknown) =>
    ask<TencentNativeMessage>(local, name, params, (message) => local.keep([message]));

  return {
    'communication.history': withLocal((params, local) => {
      const request = imHistorySchema.parse(params);
      if (request.local) return succeed(local.page(request, request.cursor, request.limit));
      return ask<ImHistoryPage>(local, 'history', request, ({ messages }) => local.keep(messages));
    }),

    'communication.sendText': withLocal((params, local) => send(local, 'sendText', params)),

    'communication.sendImage': withLocal(async (params, local) => {
      // The path is split off here, so it is not passed on to the service with the conversation.
      const { path, ...conversation } = imageSchema.parse(params);
      const picture = await (await fetch(path)).blob();
      // The order matters: the service first gives a name and an upload address, then the bytes go
      // there, and only then is the message sent. A failed upload therefore leaves no message that
      // names a missing picture.
      const place = await relay.call('communication.prepareImage', {
        ...conversation,
        contentType: picture.type,
      });
      if (!isSuccess(place)) return place;
      const { name, uploadUrl } = place.data as { name: string; uploadUrl: string };
      return (await upload(uploadUrl, picture))
        ? send(local, 'sendImage', { ...conversation, name })
        : UPLOAD_FAILED;
    }),

    'communication.insertFailed': withLocal((params, local) => {
      const { clientMessageId, timestamp, ...given } = imInsertFailedSchema.parse(params);
      // Both ids derive from the client's own: 'a1' becomes 'local-a1', and a second insert of
      // 'a1' gets the same id again.
      const id = `local-${clientMessageId}`;
      const message: TencentNativeMessage = {
        ...given,
        id,
        sdkMessageId: id,
        from: local.userId,
        to: given.conversationId,
        timestamp: timestamp ?? Date.now(),
        direction: 'send',
        status: 'failed',
        isRead: true,
        localRead: true,
      };
      local.keep([message]);
      return succeed(message);
    }),

    'communication.markMessagesRead': withLocal((params, local) => {
      const request = imMarkMessagesReadSchema.parse(params);
      // The note runs only after a success, so a refused call leaves the messages unread on the
      // device too.
      return ask(local, 'markMessagesRead', request, () => local.markRead(request, request.messageIds));
    }),

    'communication.markRead': withLocal((params, local) => {
      const conversation = imConversationSchema.parse(params);
      return ask(local, 'markRead', conversation, () => local.markRead(conversation));
    }),
  };
}
