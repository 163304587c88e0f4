const BOLD_STRETCH = /(\*\*[^*]+\*\*|__[^_]+__)/;

/** Cuts a text at its bold markers, which don't nest. */
export const splitBoldPieces = (text: string) =>
  text
    .split(BOLD_STRETCH)
    .filter(Boolean)
    .map((piece) => {
      const isBold = ['**', '__'].some((marker) => piece.startsWith(marker) && piece.endsWith(marker));
      return { text: isBold ? piece.slice(2, -2) : piece, isBold };
    });
