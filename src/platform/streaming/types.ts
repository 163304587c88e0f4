export interface StreamingRequest {
  headers: Record<string, string>;
  body: string;
  signal: AbortSignal;
}

export interface TextReader {
  /** The next piece of text as it arrives, or null at the end. */
  read(): Promise<string | null>;
  /** Lets the connection go. */
  cancel(): void;
}

/** An answer whose status has arrived and whose body may still be written. */
export interface StreamedAnswer {
  status: number;
  readJson(): Promise<unknown>;
  /** Null for an answer without a body. */
  readText(): TextReader | null;
}
