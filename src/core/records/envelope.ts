/** Every answer of the server as callers see it. The client itself makes 498, 500 and 502. */
export interface ApiEnvelope<T = unknown> {
  code: number;
  success?: boolean;
  data: T | null;
  message: string;
  errorCode?: string;
}
