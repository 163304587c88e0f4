/** One running piece of work for each key: who asks meanwhile gets the same outcome. */
export function createSharedRequests<Result>() {
  const running = new Map<string, Promise<Result>>();
  return {
    peek: (key: string) => running.get(key),
    run(key: string, send: () => Promise<Result>): Promise<Result> {
      const request = running.get(key) ?? send().finally(() => running.delete(key));
      running.set(key, request);
      return request;
    },
  };
}
