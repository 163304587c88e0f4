export { getCurrentMaster, getMasterIncomeRange } from '../server/master.service';
