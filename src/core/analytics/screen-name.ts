const SCREEN_NAMES: Record<string, string> = {
  '': 'home',
  index: 'home',
  'master-chat/[sessionId]': 'master_chat_session',
};

const isGroup = (segment: string) => segment.startsWith('(') && segment.endsWith(')');

// The name of a screen in analytics, from the route that it is declared under.
export function getScreenName(segments: readonly string[]): string {
  const route = segments.filter((segment) => !isGroup(segment)).join('/');
  return (
    SCREEN_NAMES[route] ??
    route
      .replace(/[[\]]/g, '')
      .replace(/Id\b/g, '')
      .replace(/[^A-Za-z0-9]+/g, '_')
      .replace(/([a-z0-9])([A-Z])/g, '$1_$2')
      .replace(/^_+|_+$/g, '')
      .toLowerCase()
  );
}
