function createTimeoutError(message: string): Error {
  const error = new Error(message);
  error.name = 'TimeoutError';
  return error;
}

/** Only stops waiting after a while: the work itself goes on. */
export function withTimeout<Result>(work: Promise<Result>, ms: number, message: string): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(createTimeoutError(message)), ms);
  });
  return Promise.race([work, tooLate]).finally(() => clearTimeout(timer));
}
