export async function openExternalLink(url: string): Promise<unknown> {
  // A page can't learn whether another app has taken an address of its own.
  if (!/^(https?|mailto):/i.test(url)) throw new Error('Only a phone opens this address');
  // A mail program opens beside the page, and a new tab would stay empty.
  if (/^mailto:/i.test(url)) return window.location.assign(url);
  return window.open(url, '_blank', 'noopener');
}
