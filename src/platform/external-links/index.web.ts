export async function openExternalLink(url: string): Promise<unknown> {
  // A page can't learn whether another app has taken an address of its own.
  if (!/^(https?|mailto):/i.test(url)) throw new Error('Only a phone opens this address');
  return window.open(url, '_blank', 'noopener');
}
