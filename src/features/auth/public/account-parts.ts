export { ApiDebugUnlock } from '../login/ApiDebugUnlock';
export { ProviderMark } from '../social/ProviderMark';
