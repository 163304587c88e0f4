const NAME_WIDTH = 18;

/** Shortens to the width of 18 Latin letters; any other character counts as two. */
export function formatDisplayName(name: string): string {
  let shown = '';
  let width = 0;
  for (const character of name.trim()) {
    width += character.charCodeAt(0) <= 127 ? 1 : 2;
    if (width > NAME_WIDTH) return `${shown}...`;
    shown += character;
  }
  return shown;
}

export function formatOrdersCount(count?: number | null): string {
  if (!count || count < 1000) return String(count ?? 0);
  return `${(count / 1000).toFixed(count % 1000 === 0 ? 0 : 1)}K`;
}
