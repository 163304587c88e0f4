// No remote configuration SDK is linked into the app. A release that has one fetches with it here, for at most 10
// seconds and once a minute. Null means that nothing is published there.
export const fetchPublishedText = async (_key: string): Promise<string | null> => null;
