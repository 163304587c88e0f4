export { prepareAuthenticatedWebsite, validateEmbeddedWebsite } from '../utils/embedded-website';
