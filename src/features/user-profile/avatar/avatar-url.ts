/**
 * Removes size and signature from a picture address, so that what remains can be stored. The size
 * goes first because it ends the text and would otherwise cling to the last parameter, as in
 * "k=9!s400_400".
 */
const SIGNING_PARAMETERS = [
  'x-oss-process',
  'OSSAccessKeyId',
  'Expires',
  'Signature',
  'security-token',
  'x-oss-security-token',
];
const SIZE_SUFFIX = /!s\d+_\d+$/i;

// The address that stays valid: without the picture's size and without a signature that runs out.
export function stripAvatarSignature(url: string | null | undefined): string | undefined {
  const text = url?.trim().replace(SIZE_SUFFIX, '');
  if (!text) return undefined;
  try {
    const address = new URL(text);
    for (const name of SIGNING_PARAMETERS) address.searchParams.delete(name);
    return address.toString().replace(/\?$/, '');
  } catch {
    // A relative address such as "/uploads/a.png" makes new URL throw, so its query is taken apart
    // by hand.
    return stripParameters(text);
  }
}

function stripParameters(text: string): string {
  const names = SIGNING_PARAMETERS.map((name) => name.toLowerCase());
  const [path = '', ...query] = text.split(/[?&]/);
  const kept = query.filter((part) => part && !names.includes(part.split('=')[0]?.toLowerCase() ?? ''));
  return kept.length > 0 ? `${path}?${kept.join('&')}` : path;
}
