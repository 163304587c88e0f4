/*
 * Builds a page with a button for each identity and for each way in which signing in can go wrong.
 * A button carries its complete answer as JSON in its value, and a click posts that to the opener.
 * The code in a successful answer is an identity token signed for "wechat", which the WeChat
 * routes can read.
 */
import { html } from 'hono/html';
import type { Sandbox } from '../domain';
import { onlyThisMachine } from '../this-machine';
import { page } from '../web-page';
import { describeIdentity, IDENTITIES, issueIdentityToken } from './identities';

interface Choice {
  id: string;
  name: string;
  /**
   * Fields left out are filled with defaults when the message is built.
   */
  note: string;
  /** What WeChat tells the app. */
  answer: { status: string; code?: string; errCode?: number; errStr?: string; state?: string };
}

/**
 * Plays WeChat, which opens over the app and asks who is signing in: /site/wechat/app?state=
 * It answers the window that opened it by a message.
 */
export default function wechatApp({ site, store }: Sandbox) {
  site.get('/wechat/app', onlyThisMachine, (c) => {
    const people = IDENTITIES.map((identity): Choice => {
      const code = issueIdentityToken(store, 'wechat', identity);
      const note = describeIdentity(store, 'wechat', identity);
      return { id: identity.subject, name: identity.name, note, answer: { status: 'success', code } };
    });
    const buttons = [...people, ...REFUSALS].map(({ id, name, note, answer }) => {
      // The answer is spread last, so it wins over the defaults: "cancel" keeps a null code but
      // sets errCode to -2, and "stranger" replaces the state from the query with its own.
      const message = { state: c.req.query('state'), code: null, errCode: 0, errStr: null, ...answer };
      // The html helper escapes the JSON for the attribute. The message is delivered only if the
      // opener has the same origin as this page.
      return html`<button
        class="choice"
        id="${id}"
        value="${JSON.stringify(message)}"
        onclick="opener.postMessage(JSON.parse(value), location.origin)"
      >
        <b>${name}</b><span>${note}</span>
      </button>`;
    });
    // Closes the window without a message, so the app has to cope with hearing nothing.
    const leave = html`<button class="cancel" id="leave" onclick="window.close()">Back, without an answer</button>`;
    return c.html(page('Sign in with WeChat', [buttons, leave]));
  });
}

/**
 * These ids share the page with the subjects of the identities, so they must differ from them.
 */
const REFUSALS: Choice[] = [
  { id: 'cancel', name: 'Cancel', note: 'Not now', answer: { status: 'cancelled', errCode: -2 } },
  { id: 'deny', name: 'Refuse', note: 'ORLAVO learns nothing', answer: { status: 'denied', errCode: -4 } },
  {
    id: 'fail',
    name: 'Nobody',
    note: 'The sign-in fails',
    answer: { status: 'failed', errCode: -1, errStr: 'Unknown error' },
  },
  {
    id: 'stranger',
    name: 'A stranger',
    note: 'Answers a question that the app never asked',
    answer: { status: 'success', code: 'stolen', state: 'unasked' },
  },
];
