// The operators' side. The app neither sends nor reads any of it.
export * from './banners';
export * from './countries';
export * from './tasks';
