/*
 * Shows a browser the QR code for signing in, and tells that page how its ticket is doing. Each
 * load of the page opens a new ticket in the store, and the script in the page then asks for its
 * status every second. The ticket's id in the script ties the two routes together.
 */
import { webLocaleSchema, webLoginTicketStatusResponseSchema } from '@orlavo/shared-types/web-login';
import { html, raw } from 'hono/html';
import { toString as drawCode } from 'qrcode';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { page } from '../web-page';
import { codeOf, openWebLogin, statusOf, tickets } from './tickets';

/**
 * The order matters, as the first mark found wins. Edge also names Chrome and Safari in its user
 * agent, Chrome also names Safari, Android names Linux, and an iPhone says "like Mac OS X".
 */
const NAMES = {
  browser: { Edg: 'Edge', Firefox: 'Firefox', Chrome: 'Chrome', Safari: 'Safari' },
  os: { Android: 'Android', iPhone: 'iOS', Windows: 'Windows', Mac: 'macOS', Linux: 'Linux' },
};

const nameIn = (agent: string, names: Record<string, string>) =>
  Object.entries(names).find(([mark]) => agent.includes(mark))?.[1] ?? null;

/** The page that a browser shows until the app has signed it in. */
export default function webLoginPage({ site, store }: Sandbox) {
  site.get(`/:locale{${webLocaleSchema.options.join('|')}}/web-login/`, async (c) => {
    const agent = c.req.header('user-agent') ?? '';
    const client = { browser: nameIn(agent, NAMES.browser), os: nameIn(agent, NAMES.os) };
    const ticket = openWebLogin(store, client);
    const code = await drawCode(codeOf(ticket, c.req.param('locale')), { type: 'svg', margin: 2 });
    // `raw` keeps the SVG from being escaped into visible text. The script reaches `said` and
    // `code` as globals made from the element ids, so those must change together. A failed request
    // is skipped until the next second. Once scanned, the code is hidden but the polling goes on;
    // confirmed, cancelled or expired ends it. The link's empty address reloads the page, which
    // opens a new ticket.
    const body = html`<p id="said" role="status">Scan this code with the ORLAVO app.</p>
      <div id="code" style="max-width: 280px">${raw(code)}</div>
      <a class="choice" href="">Show a new code</a>
      <script>
        const SAID = {
          pending: 'Scan this code with the ORLAVO app.',
          scanned: 'Scanned. Confirm the sign-in in the app.',
          confirmed: 'Confirmed. This browser is signed in.',
          cancelled: 'The sign-in was cancelled in the app.',
          expired: 'This code has expired.',
        };
        const timer = setInterval(async () => {
          const answer = await fetch('/site/web-login/${ticket.ticketId}').catch(() => null);
          if (!answer?.ok) return;
          const { status } = await answer.json();
          said.textContent = SAID[status];
          if (status === 'pending') return;
          code.hidden = true;
          if (status !== 'scanned') clearInterval(timer);
        }, 1000);
      </script>`;
    return c.html(page('Sign in to ORLAVO', body));
  });

  site.get('/web-login/:ticketId', (c) => {
    const ticket = store.get(tickets).get(c.req.param('ticketId'));
    if (!ticket) throw new Refusal(404, 'WEB_LOGIN_TICKET_NOT_FOUND', 'No such ticket');
    const { ticketId, expiresAt } = ticket;
    // The status comes from `statusOf` and not from the ticket's own field, since the page also
    // expects "expired".
    return reply(c, webLoginTicketStatusResponseSchema, {
      ticketId,
      expiresAt,
      status: statusOf(store, ticket),
    });
  });
}
