export { getMasterOrders, listMyOrders } from '../services/orders.service';
