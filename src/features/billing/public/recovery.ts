export { useStoreRecovery } from '../coordinators/use-store-recovery';
