/*
 * Shows who can sign in with a provider and sends the choice back to `redirect_uri`. The links,
 * Cancel included, are built by `back`, so that each carries `state`. The tokens are issued while
 * the page is built, one per identity.
 */
import { socialPhoneBindingProviderSchema } from '@orlavo/shared-types/auth';
import { html } from 'hono/html';
import { IDENTITIES, issueIdentityToken } from '../people/identities';
import { Refusal } from '../refusal';
import type { Sandbox } from '../server';
import { page } from '../web-page';

const NAMES = { google: 'Google', apple: 'Apple', wechat: 'WeChat' };

/**
 * Where a provider asks who is signing in: /site/sign-in-with/google?client_id=&redirect_uri=&state=&nonce=
 * It returns to `redirect_uri` with `id_token` (WeChat: `code`) and `state` after the "#", or with `error`.
 */
export default function signInPage({ site, store }: Sandbox) {
  site.get('/sign-in-with/:provider', (c) => {
    // Throws for a name that the schema does not know, so the rest can rely on one of its
    // providers.
    const provider = socialPhoneBindingProviderSchema.parse(c.req.param('provider'));
    const { redirect_uri: returnTo = '', client_id: aud = '', nonce = '', state = '' } = c.req.query();
    if (!/^(https?|orlavo):/.test(returnTo))
      throw new Refusal(400, 'INVALID_REQUEST', 'redirect_uri is missing');
    // With the state "s1", Cancel leads to an address that ends in
    // "#error=access_denied&state=s1". `URLSearchParams` escapes characters such as "&", which
    // would otherwise split a value in two.
    const back = (answer: Record<string, string>) =>
      `${returnTo}#${new URLSearchParams({ ...answer, state })}`;
    const field = provider === 'wechat' ? 'code' : 'id_token';
    return c.html(
      page(
        `Sign in with ${NAMES[provider]}`,
        html`${IDENTITIES.map(
          (identity) => html`
            <a class="choice" id="${identity.subject}"
              href="${back({ [field]: issueIdentityToken(store, provider, identity, { aud, nonce }) })}">
              <b>${identity.name}</b><span>${identity.note}</span>
            </a>`,
        )}
          <a class="cancel" href="${back({ error: 'access_denied' })}">Cancel</a>`,
      ),
    );
  });
}
