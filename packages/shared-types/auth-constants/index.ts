// Plain values apart from the schemas, so that a page can use them without loading the schema library.
export const REQUEST_ID_HEADER = 'x-request-id';
export const AUTH_FLOW_ID_HEADER = 'x-auth-flow-id';

/** The version of the terms of use that users are asked to accept. */
export const CURRENT_TERMS_VERSION = 1;
