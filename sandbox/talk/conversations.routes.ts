/*
 * Serves a person's talks over HTTP: starting, listing, opening and deleting them, and reading
 * their state. Each route asks signedIn who is there and passes that person on with the store, so
 * talks are looked up per person. Replies go out through the response schemas shared with the app.
 */
import {
  chatDialogueConversationListResponseSchema,
  chatDialogueConversationResponseSchema,
  chatDialogueCreateConversationRequestSchema,
  chatDialogueStateQuerySchema,
  chatDialogueStateResponseSchema,
  chatTalkConversationListQuerySchema,
  chatTalkDeleteResponseSchema,
} from '@orlavo/shared-types/chat';
import { appLocaleSchema } from '@orlavo/shared-types/common';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { recallPastTalks } from './past-talks';
import { deleteTalk, describeTalk, findTalk, startTalk, talksOf } from './talk';

export default function chatConversations({ api, store, signedIn }: Sandbox) {
  api.post('/chat/talk/conversations', async (c) => {
    const person = signedIn(c);
    // The body is read before startTalk runs, so one that can't be read starts nothing.
    const talk = startTalk(store, person, await read(c, chatDialogueCreateConversationRequestSchema));
    return reply(c, chatDialogueConversationResponseSchema, { conversation: talk.conversation });
  });

  api.get('/chat/talk/conversations', (c) => {
    const { roleId, titleQuery = '', cursor, limit } = readQuery(c, chatTalkConversationListQuerySchema);
    const person = signedIn(c);
    // Has to run before talksOf, so that talks it recalls are in this very list. A language header
    // that the schema rejects counts as English.
    recallPastTalks(store, person, appLocaleSchema.catch('en').parse(c.req.header('accept-language')));
    // Without a role or a title to look for, those filters let everything through.
    const found = talksOf(store, person)
      .map(({ conversation }) => conversation)
      .filter(({ hasActivity }) => hasActivity)
      .filter(({ currentRoleId }) => !roleId || currentRoleId === roleId)
      .filter(({ title }) => title.toLowerCase().includes(titleQuery.toLowerCase()));
    // The cursor is the id of the last talk handed out. Of 45 talks at 20 a page, the pages begin
    // at 0, 20 and 40, and the third has no next cursor. An id that isn't found gives -1 + 1, the
    // first page.
    const from = cursor ? found.findIndex(({ id }) => id === cursor) + 1 : 0;
    const conversations = found.slice(from, from + limit);
    const hasMore = from + limit < found.length;
    return reply(c, chatDialogueConversationListResponseSchema, {
      conversations,
      nextCursor: hasMore ? (conversations.at(-1)?.id ?? null) : null,
    });
  });

  api.get('/chat/talk/conversations/:id', (c) => {
    const { conversation } = findTalk(store, signedIn(c), c.req.param('id'));
    return reply(c, chatDialogueConversationResponseSchema, { conversation });
  });

  api.delete('/chat/talk/conversations/:id', (c) => {
    deleteTalk(store, signedIn(c), c.req.param('id'));
    return reply(c, chatTalkDeleteResponseSchema, { ok: true, status: 'deleted' });
  });

  api.get('/chat/talk/conversations/:id/state', (c) => {
    const talk = findTalk(store, signedIn(c), c.req.param('id'));
    return reply(
      c,
      chatDialogueStateResponseSchema,
      describeTalk(talk, readQuery(c, chatDialogueStateQuerySchema)),
    );
  });
}
