export * from './ai-response-report';
export * from './blocking';
export * from './reports';
