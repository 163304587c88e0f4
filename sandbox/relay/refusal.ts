import { RELAY_CODE } from '@orlavo/shared-types/relay';

/** Thrown by an operation to answer with a code. */
export class RelayRefusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

export const forbidden = (message: string) => new RelayRefusal(RELAY_CODE.forbidden, message);
