export { buildMessageChartRoute, formatMessageChartButtonLabel } from '../chart-route';
export { buildMessageContext, type ContextMode, selectProfileKey } from '../message-context';
export { useContextModes } from '../use-context-modes';
