/*
 * Turns a poster snapshot into a short-lived PNG file in the cache directory and hands it to the
 * photo library or the share sheet. Both exported actions go through withPosterFile, which owns
 * the file from writing to deletion. The snapshot comes in as a callback, so it is taken only once
 * the earlier steps have passed.
 */
import type { CommunityDisplay } from '@orlavo/shared-types/community';
import { deleteFile, getCacheDirectory, writeBase64File } from '@/platform/cache-files';
import { shareFile } from '@/platform/file-share';
import { addToPhotoLibrary, requestPhotoWritePermission } from '@/platform/photo-library';

/**
 * Callers recognise a refusal by comparing the error message with this value, so it must stay
 * distinct from other messages.
 */
export const PERMISSION_DENIED = 'COMMUNITY_MEDIA_PERMISSION_DENIED';
const PNG = 'image/png';

type Poster = Pick<CommunityDisplay, 'revision'>;
/** Gives the poster as a PNG in Base64. */
type Capture = () => Promise<string>;

/**
 * Anything but image/jpeg gets the png ending: revision 4 with image/png ends in community-4.png.
 */
export const communityImageFileName = (revision: number, mimeType: string) =>
  `orlavo-community-${revision}.${mimeType === 'image/jpeg' ? 'jpg' : 'png'}`;

/**
 * The file is deleted as soon as handOn settles, so handOn must not resolve while the receiver
 * still needs it.
 */
async function withPosterFile(name: string, capture: Capture, handOn: (uri: string) => Promise<void>) {
  const directory = getCacheDirectory();
  if (!directory) throw new Error('COMMUNITY_IMAGE_CACHE_UNAVAILABLE');
  const uri = directory + name;
  try {
    await writeBase64File(uri, await capture());
    await handOn(uri);
  } finally {
    // This also runs when the capture failed and no file was written. A failed delete is swallowed
    // because an error thrown in finally would replace the real outcome.
    await deleteFile(uri).catch(() => {});
  }
}

export async function saveCommunityImage({ revision }: Poster, capture: Capture) {
  if (!(await requestPhotoWritePermission())) throw new Error(PERMISSION_DENIED);
  await withPosterFile(communityImageFileName(revision, PNG), capture, addToPhotoLibrary);
}

export async function shareCommunityImage({ revision }: Poster, title: string, capture: Capture) {
  const fileName = communityImageFileName(revision, PNG);
  // The prefix keeps this temporary file apart from the one a save writes for the same revision,
  // while the receiver still gets the plain name.
  await withPosterFile(`share-${fileName}`, capture, (uri) =>
    shareFile({ uri, fileName, mimeType: PNG, title }),
  );
}
