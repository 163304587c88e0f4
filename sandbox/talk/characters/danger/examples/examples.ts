/** What people write, a message on each line: those who need help, and those who don't. */
export interface Examples {
  inDanger: string;
  harmless: string;
}
