/*
 * Answers the request for one soulmate portrait, which belongs to a report order of the signed-in
 * person. The order is found by the `resultId` of its document, and until it is completed the
 * answer is 'processing' with a time to ask again. After that the picture and the texts are made
 * afresh on each request. The switches reach in through the `studio` shelf, whose two settings are
 * each used up by one request.
 */
import { appLocaleSchema } from '@orlavo/shared-types/common';
import { soulmatePortraitResponseSchema } from '@orlavo/shared-types/soulmate';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { reportOrdersOf } from '../reports/orders';
import { describeSoulmate, paintSoulmate } from './portrait';
import { refusePortrait, studio } from './studio';

/**
 * Starts like the data URIs of `paintSoulmate`, but has just eight characters of data after the
 * prefix, too few for a picture.
 */
const BROKEN_PICTURE = 'data:image/jpeg;base64,/9j/4AAQ';

export default function soulmateRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/soulmate-portraits/:resultId', async (c) => {
    const resultId = c.req.param('resultId');
    // Looks only through what `reportOrdersOf` gives for the caller. A `resultId` that is not
    // among those orders, or an order that has no document yet, ends in the refusal below instead
    // of a 404.
    const order = reportOrdersOf(store, signedIn(c)).find(({ document }) => document?.resultId === resultId);
    const profile = order?.profiles[0];
    const faults = store.get(studio);
    const refusal = faults.nextRefusal;
    // Cleared before it is thrown, so it hits one request, whoever sends it and even if the order
    // is still in progress.
    faults.nextRefusal = undefined;
    // A refusal that was asked for wins over a missing profile. Without one, an unknown `resultId`
    // and an order without profiles get the same code.
    if (refusal || !profile) throw refusePortrait(refusal ?? 'SOULMATE_PROFILE_INVALID');

    const subject = { profileId: profile.id, resultId };
    if (!order.completedAt)
      return reply(c, soulmatePortraitResponseSchema, {
        status: 'processing',
        ...subject,
        retryAfterMs: 1000,
      });

    // Read only once the order is completed, so requests answered with 'processing' leave the
    // setting in place for the first finished portrait.
    const isSpoiled = faults.spoilsNextPicture;
    faults.spoilsNextPicture = false;
    // The whole header must be one of the app's locales: 'ms' is taken, while a browser's list
    // such as 'en-US,en;q=0.9' or no header at all falls back to 'en'.
    const locale = appLocaleSchema.catch('en').parse(c.req.header('accept-language'));
    return reply(c, soulmatePortraitResponseSchema, {
      status: 'succeeded',
      ...subject,
      portrait: {
        imageDataUri: isSpoiled
          ? BROKEN_PICTURE
          : await paintSoulmate(profile, order.request.soulmateTargetGender ?? 'any'),
        sourceLocale: 'zh-CN',
        generatedAt: order.completedAt,
        notice: '',
        ...describeSoulmate(profile, locale),
      },
    });
  });
}
