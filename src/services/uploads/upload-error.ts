/**
 * The error that picking and uploading reject with; its code tells the stages apart.
 */
type UploadErrorCode = 'picker_cancelled' | 'upload_failed' | 'credential_fetch_failed';

export class UploadAssetError extends Error {
  override name = 'UploadAssetError';
  readonly code: UploadErrorCode;

  constructor(code: UploadErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}
