// Requests that carry a phone number live in @orlavo/shared-types/auth-phone: they bring the numbering metadata.
export * from './account';
export * from './account-purge';
export * from './device';
export * from './errors';
export * from './linked-accounts';
export * from './login';
export * from './outcomes';
export * from './request-headers';
export * from './session';
export * from './terms';
export * from './user';
export * from './wechat';
