export * from './amount';
export * from './bank-accounts';
export * from './bank-directory';
export * from './withdrawal';
