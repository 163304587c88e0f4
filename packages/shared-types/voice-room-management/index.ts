export * from './errors';
export * from './events';
export * from './invites';
export * from './people';
export * from './records';
