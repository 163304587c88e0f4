export * from './phone-number';
export * from './requests';
