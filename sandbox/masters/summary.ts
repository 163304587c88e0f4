import type { AvailableMasterSummary } from '@orlavo/shared-types/master';
import { personById } from '../people/people';
import type { Store } from '../store';
import type { Master } from './master';
import { availabilityOf } from './masters';
import { ratingOf } from './reviews';
import { orderCountsOf } from './served';

/** A master as the lists show them. */
export const summaryOf = (store: Store, master: Master) =>
  ({
    ...master,
    avatarUrl: personById(store, master.userId)?.avatarUrl ?? null,
    availabilityStatus: availabilityOf(store, master),
    ratingAvg: ratingOf(store, master),
    ordersCount: orderCountsOf(store, master).all,
  }) satisfies AvailableMasterSummary;
