export * from '../client/banks.service';
export * from '../client/queries';
export type * from '../client/withdrawal-client';
