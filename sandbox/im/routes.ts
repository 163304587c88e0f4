/*
 * Connects the relay's `communication.` operations to the functions that do the work, with the id
 * of the person behind the request as the acting one. Messages leave through `asSeenBy`, since
 * direction, conversation and read state depend on who looks. A login that isn't resumed also sets
 * the mark from which missed messages are counted.
 */
import {
  imConversationSchema,
  imGroupSchema,
  imHistorySchema,
  imMarkMessagesReadSchema,
  imMissedSchema,
  imPrepareImageSchema,
  imSendImageSchema,
  imSendTextSchema,
  imTranslateSchema,
  imTypingSchema,
} from '@orlavo/shared-types/im';
import type { z } from 'zod';
import type { Sandbox } from '../domain';
import { loggedIn } from '../relay/logins';
import { operation } from '../relay/operations';
import { translate } from '../translation/phrase-book';
import { checkMayWrite, joinGroup, quitGroup } from './admission';
import { describeImage, prepareImage } from './images';
import { missedBy, noteLogin } from './mailboxes';
import { asSeenBy } from './message';
import { markRead, readHistory, sendMessage, sendTyping } from './messages';

export default function imRoutes({ store }: Sandbox) {
  // The schema's output type becomes the type of `params`, so a handler can't expect fields that
  // its schema doesn't give.
  const on = <Schema extends z.ZodType>(
    name: string,
    schema: Schema,
    act: (personId: string, params: z.output<Schema>) => unknown,
  ) => operation(store, `communication.${name}`, schema, ({ person }, params) => act(person.id, params));

  loggedIn.on(store, ({ person, isResumed }) => {
    // A resumed login keeps the earlier mark, so `missed` without `after` still starts where it
    // did.
    if (!isResumed) noteLogin(store, person.id);
  });

  on('missed', imMissedSchema, (me, { after }) => missedBy(store, me, after));
  on('history', imHistorySchema, (me, request) => readHistory(store, me, request));
  on('sendText', imSendTextSchema, (me, draft) => asSeenBy(me, sendMessage(store, me, draft)));
  on('typing', imTypingSchema, (me, signal) => sendTyping(store, me, signal));
  on('markMessagesRead', imMarkMessagesReadSchema, (me, request) => markRead(store, me, request));
  // No message ids are passed, which makes it the whole conversation.
  on('markRead', imConversationSchema, (me, conversation) => markRead(store, me, conversation));
  on('joinGroup', imGroupSchema, (me, { groupId }) => joinGroup(store, groupId, me));
  on('quitGroup', imGroupSchema, (me, { groupId }) => quitGroup(store, groupId, me));

  on('prepareImage', imPrepareImageSchema, (me, request) => {
    // Asked before anything is reserved, so that a refused person leaves no file name behind.
    checkMayWrite(store, me, request);
    return prepareImage(store, me, request.contentType);
  });
  on('sendImage', imSendImageSchema, async (me, { name, ...conversation }) => {
    // Done before sending: if the picture is missing or unreadable, this throws and no message
    // comes into being.
    const image = await describeImage(store, me, name);
    return asSeenBy(me, sendMessage(store, me, { ...conversation, image }));
  });

  on('translate', imTranslateSchema, (_me, { text, targetLanguage }) => ({
    translatedText: translate(store, text, targetLanguage),
  }));
}
