export { buildMessageChartRoute, formatMessageChartButtonLabel } from '../messages/chart-route';
