import type { Sandbox } from '../domain';

/** Where an invitation into a room leads. A phone opens the app by itself. */
export default function roomLink({ site }: Sandbox) {
  site.get('/deeplink', (c) => c.redirect(`/deeplink${new URL(c.req.url).search}`));
}
