/*
 * Keeps the cover choice for a new room: it starts from the remembered one, uploads a picture from
 * the album and remembers each new choice. The avatar address is read live from the signed-in
 * session, so it is not stored with the choice.
 */
import { useEffect, useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { captureAuthGeneration } from '@/services/auth';
import { pickImageFromLibrary, preloadImagePickerFromLibrary, uploadLocalAsset } from '@/services/uploads';
import { useAuthStore } from '@/store/auth.store';
import { type CoverChoice, getCoverChoice, keepCoverChoice } from './create-preferences';

/** The user's own picture, as it is at any moment, or one from the album. */
export function useRoomCover() {
  // An address of spaces only trims to nothing and counts as none.
  const avatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl)?.trim() || null;
  const [choice, setChoice] = useState(getCoverChoice);
  const [isUploading, setUploading] = useState(false);
  const [error, setError] = useState<unknown>(null);
  useEffect(preloadImagePickerFromLibrary, []);

  function choose(next: CoverChoice) {
    setChoice(next);
    keepCoverChoice(next);
  }

  async function pickFromAlbum() {
    if (isUploading) return;
    // Taken before the waits, to tell afterwards whether the sign-in is still the same.
    const { isCurrent } = captureAuthGeneration();
    setError(null);
    setUploading(true);
    try {
      const { uri, fileName, mimeType, fileSize } = await pickImageFromLibrary({ purpose: 'avatar' });
      const file = { uri, fileName, mimeType, contentLength: fileSize };
      const { publicUrl } = await uploadLocalAsset({ ...file, purpose: 'generic-file' });
      // The choice is kept for whoever is signed in by now.
      if (isCurrent()) choose({ coverSource: 'album', albumCoverUrl: publicUrl });
    } catch (failure) {
      // Leaving the picker without a picture is no error, and the earlier choice stands.
      if (getErrorCode(failure) !== 'picker_cancelled') setError(failure);
    }
    // Reached after a failure too, since the catch does not rethrow.
    setUploading(false);
  }

  return {
    source: choice.coverSource,
    url: choice.coverSource === 'album' ? choice.albumCoverUrl : avatarUrl,
    isUploading,
    error,
    pickFromAlbum: () => void pickFromAlbum(),
    useAvatar() {
      setError(null);
      choose({ coverSource: 'avatar' });
    },
  };
}
