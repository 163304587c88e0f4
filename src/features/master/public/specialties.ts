export { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '../specialties/specialties-catalog';
