/*
 * Fetches order lists over GET. Parameters go through a request schema before they enter the URL,
 * and the answer goes through a response schema wrapped in `lenient` before a caller sees it.
 */
import {
  type ListMasterOrdersQuery,
  listMasterOrdersQuerySchema,
  listMasterOrdersResponseSchema,
  listUserOrdersQuerySchema,
  listUserOrdersResponseSchema,
  type OrderStatusFilter,
} from '@orlavo/shared-types/order';
import { apiGet, buildApiUrl, withQuery } from '@/services/api';
import { lenient } from '@/services/api/lenient';

export async function getMasterOrders(params: ListMasterOrdersQuery = {}) {
  const path = withQuery('/orders/master-orders', listMasterOrdersQuerySchema.parse(params));
  return lenient(listMasterOrdersResponseSchema).parse(await apiGet(buildApiUrl(path)));
}

/**
 * Returns the bare `orders` array, unlike `getMasterOrders`, which hands on the whole parsed
 * response.
 */
export async function listMyOrders(statusFilter: OrderStatusFilter) {
  const query = listUserOrdersQuerySchema.parse({ statusFilter, includeDisplayOrderNo: 'true' });
  return lenient(listUserOrdersResponseSchema).parse(
    await apiGet(buildApiUrl(withQuery('/orders/my-orders', query))),
  ).orders;
}
