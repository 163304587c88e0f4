import { html } from 'hono/html';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { isOnThisMachine, onlyThisMachine } from '../this-machine';
import { page } from '../web-page';
import { describeIdentity, IDENTITIES, issueIdentityToken } from './identities';

const NAMES = { google: 'Google', apple: 'Apple' };

/**
 * The page of a provider that asks who is signing in: /site/google/authorize?client_id=&redirect_uri=&state=&nonce=
 * It returns to `redirect_uri` with `id_token` or `error`, and `state`, after the "#".
 */
export default function providerPages({ site, store }: Sandbox) {
  site.get('/:provider{google|apple}/authorize', onlyThisMachine, (c) => {
    const provider = c.req.param('provider') as keyof typeof NAMES;
    const { redirect_uri: returnTo = '', client_id: aud = '', nonce = '', state = '' } = c.req.query();
    if (!isOnThisMachine(returnTo)) {
      throw new Refusal(400, 'INVALID_REQUEST', 'redirect_uri is no web address of this machine');
    }
    const answer = (fields: Record<string, string>) =>
      `${returnTo}#${new URLSearchParams({ ...fields, state }).toString()}`;
    const choices = IDENTITIES.map((identity) => {
      const id_token = issueIdentityToken(store, provider, identity, { aud, nonce });
      return html`<a class="choice" id="${identity.subject}" href="${answer({ id_token })}"
        ><b>${identity.name}</b><span>${describeIdentity(store, provider, identity)}</span></a
      >`;
    });
    const failure = html`<a class="choice" id="fail" href="${answer({ error: 'server_error' })}"
      ><b>Nobody</b><span>The sign-in fails</span></a
    >`;
    const cancel = html`<button class="cancel" onclick="window.close()">Cancel</button>`;
    return c.html(page(`Sign in with ${NAMES[provider]}`, [choices, failure, cancel]));
  });

  // Google returns to web addresses alone. This one hands its answer, which no server sees, on to the app.
  site.get('/google-auth', (c) =>
    c.html(
      page('You are signed in with Google', [
        html`<a class="choice" id="app" href="orlavo://google-auth"><b>Back to ORLAVO</b></a>`,
        html`<script>
          const app = document.getElementById('app');
          app.href += location.hash;
          location.replace(app.href);
        </script>`,
      ]),
    ),
  );
}
