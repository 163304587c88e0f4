type User = string | null;

/** The query keys of the talks. All begin with the user, so nobody sees what another one has loaded. */
export const chatTalkKeys = {
  all: (user: User) => ['chat-talk', user] as const,
  conversation: (user: User, id: string) => ['chat-talk', user, 'conversation', id] as const,
  timeline: (user: User, id: string) => ['chat-talk', user, 'timeline', id] as const,
  lists: (user: User) => ['chat-talk', user, 'lists'] as const,
  agents: (user: User, language: string) => ['chat-talk', user, 'agents', language] as const,
  state: (user: User, id: string) => ['chat-talk', user, 'state', id] as const,
};
