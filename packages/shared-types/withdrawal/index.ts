export * from './amount';
export * from './bank-accounts';
export * from './withdrawal';
