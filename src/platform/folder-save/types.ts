/**
 * One file to save; its base64 must carry no data-URL prefix.
 */
export interface FileToSave {
  name: string;
  mimeType: string;
  base64: string;
}
