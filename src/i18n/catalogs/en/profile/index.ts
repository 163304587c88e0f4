export * from './account';
export * from './birth-profiles';
export * from './legal-page';
export * from './me';
export * from './push-notifications';
export * from './refund-consent';
export * from './settings';
