export {
  type EmbeddedWebsiteResult,
  prepareAuthenticatedWebsite,
  validateEmbeddedWebsite,
} from '../utils/embedded-website';
