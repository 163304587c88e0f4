/*
 * Lists the known identities as links that lead back to the app, each with a token. The tokens are
 * issued while the page is built, one per identity, before anybody has chosen.
 */
import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import { html } from 'hono/html';
import { IDENTITIES, issueIdentityToken } from '../people/identities';
import { Refusal } from '../refusal';
import type { Sandbox } from '../server';
import { page } from '../web-page';

const NAMES = { google: 'Google', apple: 'Apple', wechat: 'WeChat' };

/**
 * The page of a provider that asks who is signing in: /site/google/authorize?client_id=&redirect_uri=&state=&nonce=
 * It returns to `redirect_uri` with `id_token` (WeChat: `code`) and `state` after the "#".
 */
export default function providerPages({ site, store }: Sandbox) {
  // The pattern in the route lets no other provider through, which is what makes the cast below
  // hold.
  site.get('/:provider{google|apple|wechat}/authorize', (c) => {
    const provider = c.req.param('provider') as SocialPhoneBindingProvider;
    const { redirect_uri: returnTo = '', client_id: aud = '', nonce = '', state = '' } = c.req.query();
    // The address becomes the start of each link, so only the schemes http, https and orlavo pass;
    // a missing one is "" and fails too.
    if (!/^(https?|orlavo):/.test(returnTo))
      throw new Refusal(400, 'INVALID_REQUEST', 'redirect_uri is missing');
    const field = provider === 'wechat' ? 'code' : 'id_token';
    const choices = IDENTITIES.map((identity) => {
      const token = issueIdentityToken(store, provider, identity, { aud, nonce });
      return html`<a class="choice" id="${identity.subject}"
        href="${returnTo}#${new URLSearchParams({ [field]: token, state }).toString()}"
        ><b>${identity.name}</b><span>${identity.note}</span></a
      >`;
    });
    // Closes the window without going back to `redirect_uri`.
    const cancel = html`<button class="cancel" onclick="window.close()">Cancel</button>`;
    return c.html(page(`Sign in with ${NAMES[provider]}`, [choices, cancel]));
  });
}
