const AVATAR_STYLE = 's120_1';

export function formatConsultationCount(count: number): string {
  if (!(Number.isFinite(count) && count >= 0)) return '0';
  return count > 100 ? `${Math.floor(count / 100) * 100}+` : String(count);
}

/** Our own storage makes a thumbnail of a picture whose address names a style. */
export function resolveOrlavoAvatarUrl(url?: string | null): string | null {
  if (!url) return null;
  const parameter = `x-oss-process=style/${AVATAR_STYLE}`;
  if (!url.includes('orlavo') || url.includes(parameter) || url.endsWith(`!${AVATAR_STYLE}`)) return url;
  return url.includes('?') ? `${url}&${parameter}` : `${url}!${AVATAR_STYLE}`;
}
