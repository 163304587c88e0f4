import { idMasterLabels } from '../../../labels/id';

export const consultation = { skills: idMasterLabels.specialties };
