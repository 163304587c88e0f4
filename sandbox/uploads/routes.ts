/*
 * Takes in pictures in two steps and hands them out again. The credentials route reserves a name
 * in the files shelf and gives back an address with its signature; a PUT there fills that entry,
 * and the GET reads it. The three routes meet only in the shelf's entry for the name, so
 * credentials have to be asked for before anything can be sent.
 */
import {
  createUploadCredentialRequestSchema,
  createUploadCredentialResponseSchema,
} from '@orlavo/shared-types/upload';
import { MINUTE_MS } from '../clock';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { mediaUrl } from '../media';
import { Refusal } from '../refusal';
import { files, reserveFile } from './files';
import { checkSize } from './size';

export default function uploads({ api, media, store, clock, signedIn }: Sandbox) {
  api.post('/uploads/credentials', async (c) => {
    signedIn(c);
    const { purpose, contentType, contentLength } = await read(c, createUploadCredentialRequestSchema);
    const { name, signature } = reserveFile(store, contentType, contentLength);
    const address = new URL(`/media/uploads/${name}`, c.req.url);
    // An https page may send nothing to a plain address.
    if (c.req.header('x-forwarded-proto') === 'https') address.protocol = 'https';
    return reply(c, createUploadCredentialResponseSchema, {
      provider: 'aliyun-oss',
      uploadMethod: 'PUT',
      uploadUrl: `${address}?signature=${signature}`,
      publicUrl: mediaUrl(`uploads/${name}`),
      objectKey: `${purpose}/${name}`,
      headers: { 'Content-Type': contentType },
      expiresAt: clock.iso(15 * MINUTE_MS),
    });
  });

  media.put('/uploads/:name', async (c) => {
    const file = store.get(files).get(c.req.param('name'));
    // A name that was never reserved and a wrong signature get the same answer.
    if (!file || c.req.query('signature') !== file.signature) throw new Refusal(403, 'SIGNATURE_INVALID');
    if (c.req.header('content-type') !== file.contentType) throw new Refusal(403, 'HEADERS_DIFFER');
    const bytes = await c.req.arrayBuffer();
    // Without an announced length the size is compared with itself and passes; with 500 announced,
    // 499 bytes are refused.
    if (bytes.byteLength !== (file.length ?? bytes.byteLength)) throw new Refusal(403, 'LENGTH_DIFFERS');
    await checkSize(bytes);
    // Kept only after the checks above, so a refused upload leaves the entry as it was.
    file.bytes = bytes;
    return c.body(null, 200);
  });

  media.get('/uploads/:name', (c) => {
    // A suffix such as !small is cut off: a.png!small gives the same bytes as a.png.
    const file = store.get(files).get(c.req.param('name').replace(/!\w+$/, ''));
    if (!file?.bytes) throw new Refusal(404, 'NOT_FOUND');
    // Whatever it holds, a browser takes it for a picture.
    return c.body(file.bytes, 200, {
      'Content-Type': file.contentType,
      'X-Content-Type-Options': 'nosniff',
    });
  });
}
