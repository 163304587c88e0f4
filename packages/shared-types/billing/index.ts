export * from './bootstrap';
export * from './consultation-calls';
export * from './consultation-order';
export * from './wallet';
