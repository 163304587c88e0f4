/** As short as the language has it. */
export function formatViewerCount(count: number, language: string): string {
  if (count < 10_000) return String(count);
  if (language.startsWith('zh')) return `${(count / 10_000).toFixed(1)}万`;
  return count < 1_000_000 ? `${(count / 1000).toFixed(1)}K` : `${(count / 1_000_000).toFixed(1)}M`;
}
