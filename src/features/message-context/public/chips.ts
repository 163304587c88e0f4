export { ModeChip, ProfileChip } from '../ContextChips';
