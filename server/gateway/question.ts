import type { IncomingHttpHeaders } from 'node:http';

/** A request after it was opened. */
export interface Question {
  method: string;
  /** Without the gateway's prefix. */
  path: string;
  /** What came in the query and in the body. */
  members: Record<string, unknown>;
  headers: IncomingHttpHeaders;
}
