export { ApiDebugUnlock } from '../components/ApiDebugUnlock';
export { ProviderMark } from '../components/ProviderMark';
