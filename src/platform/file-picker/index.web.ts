import type { PickedDocument, PickedImage } from './types';

export type { PickedDocument, PickedImage } from './types';

export const loadImagePicker = async () => pickImage;
export const loadDocumentPicker = async () => pickDocument;
export const discardPickedFile = (uri: string): void => URL.revokeObjectURL(uri);

async function pickImage({ square }: { square: boolean }): Promise<PickedImage | null> {
  const file = await chooseFile('image/*');
  if (!file) return null;
  const image = square ? await cropSquare(file) : file;
  return {
    uri: URL.createObjectURL(image),
    fileName: file.name,
    mimeType: image.type,
    fileSize: image.size,
  };
}

async function pickDocument(): Promise<PickedDocument | null> {
  const file = await chooseFile('application/pdf,image/*');
  if (!file) return null;
  return {
    uri: URL.createObjectURL(file),
    fileName: file.name,
    mimeType: file.type || null,
    fileSize: file.size,
  };
}

function chooseFile(accept: string): Promise<File | null> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = accept;
  return new Promise((resolve) => {
    input.addEventListener('change', () => resolve(input.files?.[0] ?? null));
    input.addEventListener('cancel', () => resolve(null));
    input.click();
  });
}

// The browser has no crop page, so the middle of the picture is taken.
async function cropSquare(file: File): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const side = Math.min(picture.width, picture.height);
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  canvas.getContext('2d')?.drawImage(picture, (side - picture.width) / 2, (side - picture.height) / 2);
  return new Promise((resolve, reject) => {
    const take = (blob: Blob | null) =>
      blob ? resolve(blob) : reject(new Error('The picture could not be cropped'));
    canvas.toBlob(take, file.type, 0.8);
  });
}
