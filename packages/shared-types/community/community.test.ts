/*
 * Runs records through the community schemas, each naming a schema, an input and the expected
 * outcome. The cases sit on the edges of the image rules and on the pairing of error code and
 * status.
 */
import { checkRecords } from '../testing/check-records';
import { communityBusinessErrorSchema, communityCurrentResponseSchema as current } from '.';

/**
 * The changes are spread last, so they replace a valid field or add a foreign one, and the rest
 * stays acceptable.
 */
const answer = (changes: object) => ({
  item: {
    id: 'community_0123456789',
    region: 'overseas',
    revision: 1,
    qrImageUrl: 'https://o.example/qr.png',
    mimeType: 'image/png',
    byteSize: 1,
    width: 256,
    height: 4096,
    ...changes,
  },
});

// 5,242,880 is 5 × 1024 × 1024, the last size accepted.
checkRecords([
  ['no community', current, { item: null }, 'accepted'],
  ['the largest picture', current, answer({ byteSize: 5_242_880 }), 'accepted'],
  ['a field of the configuration', current, answer({ status: 'active' }), 'refused'],
  ['too small a picture', current, answer({ width: 255 }), 'refused'],
  [
    'a scheme in capitals',
    current,
    answer({ qrImageUrl: 'HTTPS://o.example/qr.png' }),
    { issues: [['item.qrImageUrl', 'Community images must use HTTPS']] },
  ],
  [
    'the status of another code',
    communityBusinessErrorSchema,
    { code: 'COMMUNITY_UNAVAILABLE', status: 'invalid_image', message: 'No' },
    { issues: [['status', 'Error status does not match code']] },
  ],
]);
