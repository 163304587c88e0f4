/*
 * Decodes the portrait and the two reveal images ahead of time, and reports once whether they can
 * be shown. A minimum wait runs beside the decoding, and a timeout covers a portrait that arrives
 * but never gets ready.
 */
import { useEffect, useState } from 'react';
import { decodePicture } from '@/platform/picture';
import { soulmateAssets } from '../soulmate-assets';
import { decodeImageDataUri } from './decode-image-data-uri';

const LEAST_WAIT_MS = 2150;
const PICTURE_TIMEOUT_MS = 15_000;

interface PictureReadiness {
  imageDataUri: string | undefined;
  revealing: boolean;
  isReduced: boolean;
  onImageLoaded: () => void;
  onImageFailed: () => void;
}

/** Tells when the reveal may begin: its pictures are decoded, and the orbit has had its moment. */
export function usePictureReadiness({
  imageDataUri,
  revealing,
  isReduced,
  onImageLoaded,
  onImageFailed,
}: PictureReadiness) {
  const [hasWaited, setHasWaited] = useState(false);
  const [decodedUri, setDecodedUri] = useState<string | null>(null);

  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), LEAST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    // Set to false by the cleanup, so the outcome for an earlier address can't count for the
    // present one.
    let isCurrent = true;
    const uri = imageDataUri && decodeImageDataUri(imageDataUri) ? imageDataUri : null;
    const pictures = [soulmateAssets.revealUnderlay, soulmateAssets.revealOutline, ...(uri ? [{ uri }] : [])];
    Promise.all(pictures.map(decodePicture)).then(
      () => isCurrent && setDecodedUri(uri),
      () => isCurrent && onImageFailed(),
    );
    return () => {
      isCurrent = false;
    };
  }, [imageDataUri, onImageFailed]);

  // Without a portrait this is false, since `null` and `undefined` differ under `===`. An address
  // that fails the check also leaves `decodedUri` at null, and the timeout below then reports the
  // failure. Reduced motion skips the minimum wait.
  const isReady = decodedUri === imageDataUri && (hasWaited || isReduced);
  useEffect(() => {
    if (isReady) onImageLoaded();
  }, [isReady, onImageLoaded]);

  useEffect(() => {
    if (!imageDataUri || revealing) return;
    const timer = setTimeout(onImageFailed, PICTURE_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [imageDataUri, revealing, onImageFailed]);
}
