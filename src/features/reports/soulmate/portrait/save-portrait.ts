/*
 * Saves the part of a data URI after its first comma; whatever isn't declared as PNG is named and
 * typed as JPEG.
 */
import { saveToChosenFolder } from '@/platform/folder-save';

export function savePortrait(dataUri: string): Promise<void> {
  const isPng = dataUri.startsWith('data:image/png;');
  return saveToChosenFolder({
    name: `soulmate-portrait.${isPng ? 'png' : 'jpg'}`,
    mimeType: isPng ? 'image/png' : 'image/jpeg',
    base64: dataUri.slice(dataUri.indexOf(',') + 1),
  });
}
