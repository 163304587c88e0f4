/*
 * Declares what a source of money must provide to the shared withdrawal code; these are types
 * alone, with nothing left at run time.
 */
import type {
  CreateMasterWithdrawBankAccountRequest,
  GetMasterWithdrawBankAccountsResponse,
  GetMasterWithdrawBanksResponse,
  MasterWithdrawHistoryItem,
  MasterWithdrawHome,
} from '@orlavo/shared-types/master';
import type {
  CreateWithdrawPreviewRequest,
  WithdrawHistoryPage,
  WithdrawHistoryQuery,
  WithdrawPreview,
  WithdrawSource,
} from '@orlavo/shared-types/withdrawal';

export type OwnerId = string | null | undefined;
export type WithdrawalBody = CreateWithdrawPreviewRequest;
export type WithdrawalHistoryParams = Partial<WithdrawHistoryQuery>;

/**
 * Leaves out internalStatus and frozenBeanAmount, so shared code can't depend on them, and takes
 * any string as status.
 */
export interface WithdrawalHistoryItem
  extends Omit<MasterWithdrawHistoryItem, 'internalStatus' | 'frozenBeanAmount'> {
  status: string;
}

/** Plugs one source of money into the withdrawal screens. */
export interface WithdrawalClient {
  /**
   * Goes into the name of the payout command, so it should differ between sources.
   */
  readonly source: WithdrawSource;
  /**
   * Leads the query keys and the request's mutation key; clients with equal scopes share cached
   * data.
   */
  readonly queryScope: readonly string[];
  /**
   * When true, the home query waits for a non-empty ownerId.
   */
  readonly requiresOwnerId: boolean;
  getHome(ownerId?: OwnerId): Promise<{ home: MasterWithdrawHome }>;
  getBanks(): Promise<GetMasterWithdrawBanksResponse>;
  getBankAccounts(): Promise<GetMasterWithdrawBankAccountsResponse>;
  createBankAccount(body: CreateMasterWithdrawBankAccountRequest): Promise<unknown>;
  createPreview(ownerId: OwnerId, body: WithdrawalBody): Promise<{ preview: WithdrawPreview }>;
  createRequest(
    ownerId: OwnerId,
    body: WithdrawalBody,
    /** The server pays what it is asked for under one id once. */
    requestId?: string,
  ): Promise<{ withdrawRequest: { withdrawRequestId: string } }>;
  /**
   * Payouts are matched by amount and createdAt. A createdAt that Date.parse can't read gives NaN,
   * which matches nothing.
   */
  getHistory(
    params?: WithdrawalHistoryParams,
  ): Promise<{ page: Omit<WithdrawHistoryPage, 'items'> & { items: WithdrawalHistoryItem[] } }>;
}
