/**
 * Answers null, since a web page has no installing store to ask.
 */
export const getInstallReferrer = async (): Promise<string | null> => null;
