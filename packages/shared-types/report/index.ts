export * from './report-type';
