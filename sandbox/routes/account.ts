/*
 * Gives the signed-in person in two shapes, one made by `userOf` and one picked by hand.
 */
import type { Sandbox } from '../server';
import { userOf } from '../sign-in';

export default function account({ api, signedIn }: Sandbox) {
  api.get('/auth/profile', (c) => c.json({ user: userOf(signedIn(c)) }));

  api.get('/users/me', (c) => {
    const { id, userIdDisplay, name, avatarUrl, masterStatus, about } = signedIn(c);
    // `tags` and `stats` come after `about`, so nothing in it replaces them.
    return c.json({
      user: {
        id,
        userIdDisplay,
        name,
        avatarUrl,
        masterStatus,
        ...about,
        tags: [],
        stats: { followingCount: 0, followerCount: 0, favoriteCount: 0 },
      },
    });
  });
}
