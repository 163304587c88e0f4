export async function openExternalLink(url: string): Promise<unknown> {
  return window.open(url, '_blank', 'noopener');
}
