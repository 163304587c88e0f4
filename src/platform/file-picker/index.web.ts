import type { PickedDocument, PickedImage } from './types';

export type { PickedDocument, PickedImage } from './types';

export const loadImagePicker = async () => pickImage;
export const loadDocumentPicker = async () => pickDocument;
export const discardPickedFile = (uri: string): void => URL.revokeObjectURL(uri);
// They go with their page.
export const discardLeftCopies = (): void => {};

async function pickImage({ square }: { square: boolean }): Promise<PickedImage | null> {
  const file = await chooseFile('image/*');
  if (!file) return null;
  const image = await redraw(file, square);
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

// As on phones, what is sent has lost its notes on where it was taken. There is no crop page, so of a picture that has
// to be square the middle is taken.
async function redraw(file: File, isSquare: boolean): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const side = Math.min(picture.width, picture.height);
  const canvas = document.createElement('canvas');
  canvas.width = isSquare ? side : picture.width;
  canvas.height = isSquare ? side : picture.height;
  const [left, top] = [(canvas.width - picture.width) / 2, (canvas.height - picture.height) / 2];
  canvas.getContext('2d')?.drawImage(picture, left, top);
  // Written as it was, an iPhone's own kind would become a huge PNG.
  const type = file.type.startsWith('image/hei') ? 'image/jpeg' : file.type;
  return new Promise((resolve, reject) => {
    const take = (blob: Blob | null) =>
      blob ? resolve(blob) : reject(new Error('The picture could not be redrawn'));
    canvas.toBlob(take, type, 0.8);
  });
}
