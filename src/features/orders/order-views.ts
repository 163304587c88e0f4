/*
 * Turns raw orders from the API into the rows that the cards draw. A shared step settles service
 * type, view status and chat route; the master's and the customer's mappers then add their own
 * action and button route. For masters, withChatPreviews runs last and needs the whole list, as
 * orders of one chat share a preview.
 */
import type { MasterOrderListItem, OrderListItem, UserOrderListItem } from '@orlavo/shared-types/order';

const VOICE_CALL_NAMES = ['语音通话', 'Voice Call'];
// What the server writes in the place of a master who was never assigned, or has left.
const NO_MASTER_NAMES = ['未分配大师', '该大师已注销'];

const SHOWN_AS = {
  pending: 'inProcess',
  paid: 'inProcess',
  completed: 'completed',
  cancelled: 'cancelled',
} as const;
const MASTERS_ACTION = { inProcess: 'reply', completed: 'view', cancelled: 'none' } as const;

function viewOf<Item extends OrderListItem>({ orderId, status, createdAt, ...item }: Item) {
  // The match is exact, so another name, even one that differs only in case, counts as a text
  // chat.
  const isCall = VOICE_CALL_NAMES.includes(item.consultationType);
  return {
    ...item,
    id: orderId,
    serviceType: isCall ? ('voiceCall' as const) : ('textChat' as const),
    status: SHOWN_AS[status as OrderListItem['status']],
    timestamp: createdAt,
    chatRoute:
      !isCall && item.masterChatSessionId
        ? (`/master-chat/${item.masterChatSessionId as string}` as const)
        : null,
  };
}

/**
 * For a cancelled chat only the action becomes 'none'; actionRoute stays set, so a button must
 * check both.
 */
export function mapApiOrderToMasterOrder(item: MasterOrderListItem) {
  const view = viewOf(item);
  return {
    ...view,
    action: view.chatRoute ? MASTERS_ACTION[view.status] : ('none' as const),
    actionRoute: view.chatRoute,
  };
}
export type MasterOrderView = ReturnType<typeof mapApiOrderToMasterOrder>;

export function mapApiOrderToMyOrder(item: UserOrderListItem) {
  const view = viewOf(item);
  const { chatRoute } = view;
  const action = item.buttonType === 'review' ? 'none' : item.buttonType;
  // A null chatRoute stops the expression early, so no review link is built from it.
  return {
    ...view,
    action,
    actionRoute:
      chatRoute && { enter: chatRoute, rate: `${chatRoute}?openReview=1` as const, none: null }[action],
    masterNameKey: NO_MASTER_NAMES.includes(item.masterName) ? ('myOrders.unassignedMaster' as const) : null,
  };
}
export type MyOrderView = ReturnType<typeof mapApiOrderToMyOrder>;

/**
 * A completed order opens its chat whatever its action; one in process does so only with 'enter'.
 */
export const getConsultationCardRoute = ({ status, action, chatRoute }: MyOrderView) =>
  status === 'completed' || (status === 'inProcess' && action === 'enter') ? chatRoute : null;

type Previews = Record<string, { text: string | null; unreadCount: number } | undefined>;

/** Orders of one chat all show its last message, and the first of them its unread count. */
export function withChatPreviews(orders: MasterOrderView[], previews: Previews) {
  return orders.map((order) => {
    const preview =
      order.chatRoute && order.masterChatSessionId ? previews[order.masterChatSessionId] : undefined;
    // The search returns the first order with this route, and the identity check picks out that
    // very object. Orders without a route have no preview, so their shared null never counts as a
    // match.
    const holdsUnread = preview && orders.find(({ chatRoute }) => chatRoute === order.chatRoute) === order;
    return {
      ...order,
      lastMessageText: preview?.text ?? null,
      unreadCount: holdsUnread ? preview.unreadCount : 0,
    };
  });
}
export type MasterOrderRow = ReturnType<typeof withChatPreviews>[number];
