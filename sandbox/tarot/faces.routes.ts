/*
 * Serves reversed card pictures by turning the upright file anew on each request; clients may keep
 * the result for an hour.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Sandbox } from '../domain';

/** A reversed card is its upright picture, turned. */
export default function tarotFaces({ media }: Sandbox) {
  // The pattern admits only digits and the ending, so the parameter is a bare file name and can't
  // lead to another folder.
  media.get('/tarot/reversed/:file{\\d+\\.webp}', async (c) => {
    // A file that can't be read for whatever reason is answered as not found.
    const upright = await readFile(join(import.meta.dirname, 'media', c.req.param('file'))).catch(() => null);
    if (!upright) return c.notFound();
    const turned = await sharp(upright).rotate(180).webp({ quality: 86 }).toBuffer();
    return c.body(new Uint8Array(turned), 200, {
      'content-type': 'image/webp',
      'cache-control': 'max-age=3600',
    });
  });
}
