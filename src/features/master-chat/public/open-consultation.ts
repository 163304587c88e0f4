export { useOpenMasterTextConsultation } from '../entry/use-open-master-text-consultation';
