const layout = require('../../../e2e/phone/layout/jest.config.cjs');

/** The run as a phone that lays out, for a few pages whose cost is reckoned. */
module.exports = { ...layout, roots: [__dirname], testMatch: [`${__dirname}/pages.tsx`] };
