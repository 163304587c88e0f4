/**
 * What people write, a message on each line: those who need help, and those who don't. The latter have much of what the
 * app and its people say themselves, since whatever is unlike all examples would soon sound like danger.
 */
export interface Examples {
  inDanger: string;
  harmless: string;
}
