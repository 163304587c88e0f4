/**
 * Races a request against a timer: the first to settle decides the result, and the timer is
 * cleared either way. The error's name lets callers tell a timeout from other failures.
 */
function createTimeoutError(message: string): Error {
  const error = new Error(message);
  error.name = 'TimeoutError';
  return error;
}

/** Stops waiting after a while. The request itself goes on. */
export function withTimeout<Result>(request: Promise<Result>, ms: number, message: string): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(createTimeoutError(message)), ms);
  });
  return Promise.race([request, tooLate]).finally(() => clearTimeout(timer));
}
