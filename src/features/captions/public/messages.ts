export { decodeLiveCaptionMessages } from '../decode';
export { mergeLiveCaptionMessage } from '../merge';
export {
  compareLiveCaptionFreshness,
  fragmentsOf,
  type LiveCaptionMessage,
  selectLiveCaptionTranslation,
  translationsOf,
} from '../message';
export { decodeUtf8, INVALID_CHARACTER } from '../utf8';
