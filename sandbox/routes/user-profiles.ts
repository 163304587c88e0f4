import type { Sandbox } from '../server';

export default function userProfiles({ api, signedIn }: Sandbox) {
  api.get('/user-profiles', (c) => {
    signedIn(c);
    return c.json({ items: [] });
  });
}
