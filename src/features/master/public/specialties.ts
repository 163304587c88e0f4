export { resolveMasterSpecialties } from '../specialties/catalog';
export { useMasterSpecialtiesCatalog } from '../specialties/use-master-specialties-catalog';
