export const media = {
  unavailable: 'Telefon ini tidak dapat memainkan bunyi atau gambar bilik.',
};
