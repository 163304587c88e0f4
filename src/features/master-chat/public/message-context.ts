export { ModeChip, ProfileChip } from '../message-context/ContextChips';
export { buildMessageChartRoute, formatMessageChartButtonLabel } from '../message-context/chart-route';
export { buildMessageContext, type ContextMode } from '../message-context/message-context';
export { useContextModes } from '../message-context/use-context-modes';
