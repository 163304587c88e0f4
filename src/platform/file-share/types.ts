export interface SharedFile {
  // In the cache directory. It may be deleted as soon as the sheet has closed.
  uri: string;
  // The name under which the other app gets it.
  fileName: string;
  mimeType: string;
  title: string;
}
