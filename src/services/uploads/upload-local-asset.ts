import {
  type CreateUploadCredentialResponse,
  createUploadCredentialResponseSchema,
  type UploadPurpose,
} from '@orlavo/shared-types/upload';
import { getErrorMessage } from '@/core/failure';
import { apiPost, buildApiUrl } from '@/services/api';
import { UploadAssetError } from './upload-error';

const OPEN_TIMEOUT = 15_000;
const UPLOAD_TIMEOUT = 30_000;
const QUOTED_ANSWER_LENGTH = 160;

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
  const fileName =
    given.fileName?.trim() || `upload.${EXTENSIONS[given.mimeType?.toLowerCase() ?? ''] ?? 'png'}`;
  const extension = fileName.toLowerCase().split('.').at(-1) ?? '';
  const mimeType = given.mimeType?.trim() || MIME_TYPES[extension] || 'image/png';

  const credential = await createCredential({ purpose, fileName, contentType: mimeType, contentLength });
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
    throw new UploadAssetError(
      'credential_fetch_failed',
      getErrorMessage(error) || 'Failed to create upload credential.',
    );
  }
}

async function readFile(uri: string): Promise<ArrayBuffer> {
  try {
    const file = await fetchWithin(OPEN_TIMEOUT, 'Reading selected image timed out after 15s.', uri);
    // Android answers so for a file that is gone.
    if (file.status === 404) throw new Error(await file.text());
    return await file.arrayBuffer();
  } catch (error) {
    if (error instanceof UploadAssetError) throw error;
    const reason = getErrorMessage(error) || 'Unknown error.';
    throw new UploadAssetError('upload_failed', `Failed to read selected image (${uri}). ${reason}`);
  }
}

async function sendFile(
  body: ArrayBuffer,
  { uploadMethod, uploadUrl, headers }: CreateUploadCredentialResponse,
) {
  const answer = await fetchWithin(UPLOAD_TIMEOUT, 'Upload timed out after 30s.', uploadUrl, {
    method: uploadMethod,
    headers,
    body,
  }).catch((error) => {
    if (error instanceof UploadAssetError) throw error;
    throw new UploadAssetError('upload_failed', getErrorMessage(error) || 'Failed to upload asset.');
  });
  if (answer.ok) return;
  const reason = (await answer.text().catch(() => '')).trim().slice(0, QUOTED_ANSWER_LENGTH);
  throw new UploadAssetError(
    'upload_failed',
    `Failed to upload asset (${answer.status || 'unknown status'})${reason && `: ${reason}`}.`,
  );
}

async function fetchWithin(timeout: number, timeoutMessage: string, url: string, init?: RequestInit) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    return await fetch(url, { ...init, signal: abort.signal });
  } catch (error) {
    throw abort.signal.aborted ? new UploadAssetError('upload_failed', timeoutMessage) : error;
  } finally {
    clearTimeout(timer);
  }
}
