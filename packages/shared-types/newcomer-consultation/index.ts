export * from './attempt';
export * from './benefit';
export * from './continuation';
export * from './errors';
export * from './reminder';
