export * from './behavior-point';
export * from './user-event';
