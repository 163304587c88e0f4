export interface PickedImage {
  uri: string;
  fileName?: string | null;
  mimeType?: string;
  fileSize?: number;
}

export interface PickedDocument {
  uri: string;
  fileName: string;
  mimeType: string | null;
  fileSize: number | null;
}
