/** The bytes of a text in UTF-8. Hermes has no Blob or Buffer to ask, and a lone surrogate counts as three. */
export function utf8Length(text: string) {
  let length = 0;
  for (const character of text) {
    const code = character.codePointAt(0) ?? 0;
    length += code < 0x80 ? 1 : code < 0x800 ? 2 : code < 0x10000 ? 3 : 4;
  }
  return length;
}
