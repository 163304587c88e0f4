export interface ApiErrorDetails {
  status?: number;
  code?: string;
  requestId?: string;
  data?: unknown;
  /** What a gateway's own page came with, which says nothing of the server. */
  gatewayStatus?: number;
}

// The one error of every call to the server. Without a status, no answer of its own arrived.
export class ApiError extends Error {
  override name = 'ApiError';
  readonly status?: number;
  readonly code?: string;
  readonly requestId?: string;
  readonly data?: unknown;
  readonly gatewayStatus?: number;

  constructor(message: string, { status, code, requestId, data, gatewayStatus }: ApiErrorDetails = {}) {
    super(message);
    this.status = status;
    this.code = code;
    this.requestId = requestId;
    this.data = data;
    this.gatewayStatus = gatewayStatus;
  }
}
