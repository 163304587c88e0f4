/*
 * Follows an upload through its three requests: the credential from the server, the file from the
 * device, the bytes to storage. One stubbed fetch plays all three and notes the order, while each
 * test swaps the answers of server or storage to make a step fail.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { uploadLocalAsset } from './upload-local-asset';

const credential = {
  provider: 'aliyun-oss',
  uploadMethod: 'PUT',
  uploadUrl: 'https://storage.example/object?signature=1',
  publicUrl: 'https://cdn.example/object',
  objectKey: 'object',
  headers: { 'Content-Type': 'image/webp', 'x-oss-acl': 'public' },
  expiresAt: '2026-01-01T00:00:00Z',
};

/**
 * Split from storage so that a test can fail one of them and inspect what each was sent.
 */
const server = vi.fn<(init?: RequestInit) => Response>();
const storage = vi.fn<(init?: RequestInit) => Response>();
let visited: string[];

// Starts each test with an empty list and answers that succeed, whatever the test before has
// changed.
beforeEach(() => {
  vi.stubGlobal('localStorage', { getItem: () => null });
  visited = [];
  server.mockReset().mockImplementation(() => Response.json(credential));
  storage.mockReset().mockImplementation(() => new Response());
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    // Leaves out the host and the query: the upload URL is noted as "https:/object", without its
    // signature.
    visited.push(new URL(url).protocol + new URL(url).pathname);
    if (url === 'file:///photo') return new Response('bytes');
    if (url === 'file:///gone') return new Response('File not found', { status: 404 });
    // Whatever is neither a known file nor the upload URL counts as a request to the app's server.
    return url === credential.uploadUrl ? storage(init) : server(init);
  });
});

const upload = (file: { fileName?: string; mimeType?: string } = {}) =>
  uploadLocalAsset({ purpose: 'avatar', uri: 'file:///photo', ...file });

it('sends the file to storage with the credential, and nothing else', async () => {
  expect(await upload({ mimeType: 'image/webp' })).toEqual({
    uri: 'file:///photo',
    fileName: 'upload.webp',
    mimeType: 'image/webp',
    objectKey: 'object',
    publicUrl: 'https://cdn.example/object',
  });
  // The credential comes before the file is read, and nothing follows the upload.
  expect(visited).toEqual(['http:/api/uploads/credentials', 'file:/photo', 'https:/object']);
  const sent = storage.mock.calls[0]?.[0];
  expect(sent).toMatchObject({ method: 'PUT', headers: credential.headers });
  expect(await new Response(sent?.body).text()).toBe('bytes');
});

// No name and no type fall back to PNG. " Me.JPEG " is trimmed but keeps its capitals, though its
// extension is matched in lower case.
it.each([
  [{}, 'upload.png', 'image/png'],
  [{ fileName: ' Me.JPEG ' }, 'Me.JPEG', 'image/jpeg'],
  [{ fileName: 'paper.pdf' }, 'paper.pdf', 'application/pdf'],
])('names %j', async (file, fileName, contentType) => {
  await upload(file);
  expect(JSON.parse(String(server.mock.calls[0]?.[0]?.body))).toEqual({
    purpose: 'avatar',
    fileName,
    contentType,
  });
});

it('says why an upload failed', async () => {
  await expect(uploadLocalAsset({ purpose: 'avatar', uri: 'file:///gone' })).rejects.toThrow(
    'Failed to read selected image (file:///gone). File not found',
  );
  // The leading blank goes first, then the 500 letters are cut to 160.
  storage.mockImplementation(() => new Response(` ${'x'.repeat(500)}`, { status: 403 }));
  await expect(upload()).rejects.toMatchObject({
    code: 'upload_failed',
    message: `Failed to upload asset (403): ${'x'.repeat(160)}.`,
  });
  // With an empty answer the colon is left out as well.
  storage.mockImplementation(() => new Response('', { status: 403 }));
  await expect(upload()).rejects.toThrow('Failed to upload asset (403).');

  server.mockImplementation(() => Response.json({ message: 'Too large' }, { status: 413 }));
  await expect(upload()).rejects.toMatchObject({ code: 'credential_fetch_failed', message: 'Too large' });
  // The last request was the refused one: neither the file nor storage was touched after it.
  expect(visited.at(-1)).toContain('credentials');
});

it('gives up an answer that breaks off midway', async () => {
  vi.useFakeTimers();
  // The status arrives, but the promise for the body never settles.
  const refusal = Object.assign(new Response('', { status: 403 }), {
    text: () => new Promise<string>(() => {}),
  });
  storage.mockImplementation(() => refusal);
  // Attached before the clock moves, so that the rejection finds its handler waiting.
  const failure = expect(upload()).rejects.toMatchObject({ message: 'Upload timed out after 30s.' });
  await vi.advanceTimersByTimeAsync(30_000);
  await failure;
  vi.useRealTimers();
});
