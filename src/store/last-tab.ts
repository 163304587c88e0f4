type NonChatTab = 'index' | 'party' | 'profile';

let lastTab: NonChatTab = 'index';

// Where a user who leaves the AI talk returns to.
export const getLastNonChatTabHref = () => (lastTab === 'index' ? '/' : (`/${lastTab}` as const));

export function setLastNonChatTab(tab: NonChatTab): void {
  lastTab = tab;
}

// Follows the route in view, whose segments name the tab only inside the tab group.
export function followLastNonChatTab(segments: readonly string[]): void {
  const tab = segments[1] ?? 'index';
  if (tab === 'index' || tab === 'party' || tab === 'profile') setLastNonChatTab(tab);
}
