export { prepareAuthenticatedWebsite, validateEmbeddedWebsite } from '../embedded-website';
