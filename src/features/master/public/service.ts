export {
  getCurrentMaster,
  getMasterIncomeRange,
  getMasterIncomeTransactions,
  updateMasterPriceSettings,
} from '../services/master.service';
