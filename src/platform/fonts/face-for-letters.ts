// Poppins lacks most letters of Vietnamese. Its nearest relative has them all, and is drawn lighter than its weight says.
const VIETNAMESE_FACES: Record<string, string> = {
  Poppins_300Light: 'Montserrat_500Medium',
  Poppins_400Regular: 'Montserrat_500Medium',
  Poppins_500Medium: 'Montserrat_600SemiBold',
  Poppins_600SemiBold: 'Montserrat_700Bold',
  Poppins_700Bold: 'Montserrat_700Bold',
  Poppins_700Bold_Italic: 'Montserrat_700Bold',
};
const VIETNAMESE_LETTERS = /[ƠơƯư\u1EA0-\u1EF9]/;

/** A phone would draw each letter that a face lacks in its own, in the middle of a word. */
export const faceForLetters = (face: string, letters: string): string =>
  (VIETNAMESE_LETTERS.test(letters) && VIETNAMESE_FACES[face]) || face;
