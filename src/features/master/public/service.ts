export { getCurrentMaster, getMasterIncomeRange } from '../queries/master.service';
