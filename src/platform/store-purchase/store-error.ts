export const storeError = (code: string, message = code): Error =>
  Object.assign(new Error(message), { code });
