/*
 * Serves the tracks of the media folder. The requested name is only compared with the folder's
 * listing, and the path is built from the listed name; without a match the answer is 404.
 */
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Sandbox } from '../domain';

const FOLDER = join(import.meta.dirname, 'media');

/** The built-in tracks, whose names have spaces. */
export default function roomMusicRoutes({ media }: Sandbox) {
  media.get('/bgm/:file', async (c) => {
    const name = (await readdir(FOLDER)).find((file) => file === c.req.param('file'));
    if (!name) return c.notFound();
    return c.body(new Uint8Array(await readFile(join(FOLDER, name))), 200, { 'content-type': 'audio/mpeg' });
  });
}
