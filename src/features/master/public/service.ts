export {
  getCurrentMaster,
  getMasterIncomeRange,
  getMasterIncomeTransactions,
  updateMasterPriceSettings,
} from '../queries/master.service';
