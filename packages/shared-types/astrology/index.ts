export * from './chart-requests';
export * from './language';
export * from './zodiac-fortune';
