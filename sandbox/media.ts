import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Handler } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import { Refusal } from './refusal';

/** Many contracts take https addresses only. The app fetches this made-up host from the sandbox's /media. */
const MEDIA_ORIGIN = 'https://media.orlavo.example';

/** The address of a picture or a sound: `mediaUrl('home/new-moon.webp')` is sandbox/home/media/new-moon.webp. */
export const mediaUrl = (path: string) => `${MEDIA_ORIGIN}/${path}`;

type Address = string | null | undefined;

/** Any other server would learn of everybody who sees the picture. */
export const isHeldHere = (address: Address) => !address || address.startsWith(`${MEDIA_ORIGIN}/`);

/** For every picture that somebody names: it has to be uploaded first. */
export function checkPictures(...addresses: Address[]) {
  if (!addresses.every(isHeldHere))
    throw new Refusal(400, 'INVALID_REQUEST', 'The picture has to be uploaded here first.');
}

/** No part begins with a dot, so none leads out of the folder. A thumbnail ("face.webp!s120_1") is the picture itself. */
const MEDIA_PATH = /^\/media\/([\w-]+)((?:\/\w[\w.@-]*)+)(?:!\w+)?$/;

export const serveMediaFile: Handler = async (c) => {
  const [, domain, file] = MEDIA_PATH.exec(c.req.path) ?? [];
  if (!domain || !file) return c.notFound();
  const bytes = await readFile(join(import.meta.dirname, domain, 'media', file)).catch(() => null);
  if (!bytes) return c.notFound();
  return c.body(new Uint8Array(bytes), 200, {
    'content-type': getMimeType(file) ?? 'application/octet-stream',
    'cache-control': 'max-age=3600',
  });
};
