export * from './create';
export * from './errors';
export * from './invitee';
