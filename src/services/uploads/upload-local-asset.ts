/*
 * Uploads a local file in three steps: settle its name and type, get a credential for exactly
 * these, then read the file and send it to the URL in the credential. Both the reading and the
 * sending go through fetchWithin, which limits their time. Whatever fails after the name is
 * settled reaches the caller as an UploadAssetError.
 */
import {
  type CreateUploadCredentialResponse,
  createUploadCredentialResponseSchema,
  type UploadPurpose,
} from '@orlavo/shared-types/upload';
import { getErrorMessage } from '@/core/failure';
import { withTimeout } from '@/core/time/with-timeout';
import { apiPost, buildApiUrl } from '@/services/api';
import { UploadAssetError } from './upload-error';

const OPEN_TIMEOUT = 15_000;
const UPLOAD_TIMEOUT = 30_000;
const QUOTED_ANSWER_LENGTH = 160;

/**
 * Looked up in lower case only, so new keys have to be written that way. The same goes for the
 * extensions below.
 */
const EXTENSIONS: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/webp': 'webp',
  'application/pdf': 'pdf',
};
const MIME_TYPES: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  webp: 'image/webp',
  pdf: 'application/pdf',
};

interface UploadRequest {
  purpose: UploadPurpose;
  uri: string;
  fileName?: string | null;
  mimeType?: string | null;
  contentLength?: number;
}

export interface UploadedAsset {
  uri: string;
  fileName: string;
  mimeType: string;
  objectKey: string;
  publicUrl: string;
}

// Sends a file of the device straight to object storage, with a credential that the server makes for it.
export async function uploadLocalAsset({
  purpose,
  uri,
  contentLength,
  ...given
}: UploadRequest): Promise<UploadedAsset> {
  // A name of blanks counts as none. Without one, "image/webp" gives "upload.webp", and a type
  // that isn't listed gives "upload.png".
  const fileName =
    given.fileName?.trim() || `upload.${EXTENSIONS[given.mimeType?.toLowerCase() ?? ''] ?? 'png'}`;
  // A name without a dot is taken whole: "photo" matches no extension, and the type becomes
  // image/png unless one was given.
  const extension = fileName.toLowerCase().split('.').at(-1) ?? '';
  // A given type wins over the extension, even where the two disagree.
  const mimeType = given.mimeType?.trim() || MIME_TYPES[extension] || 'image/png';

  // Asked for first, so a refusal costs no reading of the file.
  const credential = await createCredential({ purpose, fileName, contentType: mimeType, contentLength });
  // The whole file is held in memory between the two steps.
  await sendFile(await readFile(uri), credential);
  return { uri, fileName, mimeType, objectKey: credential.objectKey, publicUrl: credential.publicUrl };
}

async function createCredential(request: {
  purpose: UploadPurpose;
  fileName: string;
  contentType: string;
  contentLength?: number;
}): Promise<CreateUploadCredentialResponse> {
  try {
    return createUploadCredentialResponseSchema.parse(
      await apiPost(buildApiUrl('/uploads/credentials'), request),
    );
  } catch (error) {
    // Covers a failed request as well as an answer that doesn't fit the schema.
    throw new UploadAssetError(
      'credential_fetch_failed',
      getErrorMessage(error) || 'Failed to create upload credential.',
    );
  }
}

async function readFile(uri: string): Promise<ArrayBuffer> {
  try {
    return await fetchWithin(
      OPEN_TIMEOUT,
      'Reading selected image timed out after 15s.',
      uri,
      async (file) => {
        // Android answers so for a file that is gone.
        if (file.status === 404) throw new Error(await file.text());
        // Read inside the callback, so that the time limit covers the bytes too.
        return file.arrayBuffer();
      },
    );
  } catch (error) {
    // A timeout already has its full message, and would otherwise be wrapped in a second one.
    if (error instanceof UploadAssetError) throw error;
    const reason = getErrorMessage(error) || 'Unknown error.';
    throw new UploadAssetError('upload_failed', `Failed to read selected image (${uri}). ${reason}`);
  }
}

async function sendFile(
  body: ArrayBuffer,
  { uploadMethod, uploadUrl, headers }: CreateUploadCredentialResponse,
) {
  // Method and headers are passed on just as the credential names them; nothing is added here.
  const request = { method: uploadMethod, headers, body };
  await fetchWithin(UPLOAD_TIMEOUT, 'Upload timed out after 30s.', uploadUrl, checkAnswer, request).catch(
    (error) => {
      // Refusals from checkAnswer and timeouts pass unchanged; what remains is mostly a failed
      // connection.
      if (error instanceof UploadAssetError) throw error;
      throw new UploadAssetError('upload_failed', getErrorMessage(error) || 'Failed to upload asset.');
    },
  );
}

async function checkAnswer(answer: Response) {
  if (answer.ok) return;
  // An answer whose body can't be read still gets its status reported. Trimming comes before
  // cutting, so leading blanks don't use up the 160 characters.
  const reason = (await answer.text().catch(() => '')).trim().slice(0, QUOTED_ANSWER_LENGTH);
  throw new UploadAssetError(
    'upload_failed',
    `Failed to upload asset (${answer.status || 'unknown status'})${reason && `: ${reason}`}.`,
  );
}

/** The limit holds for the answer's body too: a phone may wait for ever for the rest of one that has broken off. */
async function fetchWithin<Result>(
  timeout: number,
  timeoutMessage: string,
  url: string,
  read: (answer: Response) => Promise<Result>,
  init?: RequestInit,
): Promise<Result> {
  const abort = new AbortController();
  // Fetching and reading form one promise, so a single timer runs over both.
  const ask = async () => read(await fetch(url, { ...init, signal: abort.signal }));
  return withTimeout(ask(), timeout, timeoutMessage).catch((error) => {
    // Stops the request itself after a timeout, which by itself would only end the waiting. After
    // other failures it drops what is left of the answer.
    abort.abort();
    throw error.name === 'TimeoutError' ? new UploadAssetError('upload_failed', timeoutMessage) : error;
  });
}
