export { decodeLiveCaptionMessages } from './decode';
export * from './merge';
export * from './message';
export { decodeUtf8, INVALID_CHARACTER } from './utf8';
