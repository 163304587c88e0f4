/*
 * Serves a fixed page, built once at registration, that tells an invited friend to enter the code
 * and links to the app at the root path.
 */
import { html } from 'hono/html';
import type { Sandbox } from '../domain';
import { page } from '../web-page';

/** Where an invited friend arrives. */
export default function downloadPage({ site }: Sandbox) {
  const body = html`<p>A friend has invited you. Enter their code when you sign up.</p>
    <a class="choice" href="/">Open ORLAVO<span>In the sandbox, the app runs in your browser.</span></a>`;
  site.get('/en-sg/download/', (c) => c.html(page('Get ORLAVO', body)));
}
