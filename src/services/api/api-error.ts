export interface ApiErrorDetails {
  status?: number;
  code?: string;
  requestId?: string;
  data?: unknown;
}

// The one error of every call to the server. Without a status, no answer of its own arrived.
export class ApiError extends Error {
  override name = 'ApiError';
  readonly status?: number;
  readonly code?: string;
  readonly requestId?: string;
  readonly data?: unknown;

  constructor(message: string, { status, code, requestId, data }: ApiErrorDetails = {}) {
    super(message);
    this.status = status;
    this.code = code;
    this.requestId = requestId;
    this.data = data;
  }
}
