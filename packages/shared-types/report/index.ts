export * from './content';
export * from './content-by-type';
export * from './document';
export * from './errors';
export * from './report-type';
