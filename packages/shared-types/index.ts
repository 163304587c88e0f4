export * from './auth';
export * from './auth-phone';
export * from './common';
export * from './invitation';
export * from './profile';
