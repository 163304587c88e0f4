export {
  buildMasterSpecialtyCatalog,
  filterSpecialtiesForMasterServiceScope,
  resolveMasterSpecialties,
  specialtyMatchesMasterServiceScope,
} from '../specialties/catalog';
export {
  MASTER_SPECIALTIES_CONFIG_KEY,
  masterSpecialtiesConfigDefinition,
  useMasterSpecialtiesCatalog,
} from '../specialties/use-master-specialties-catalog';
