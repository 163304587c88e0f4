export * from './message-attributes';
export * from './session';
export * from './transport';
