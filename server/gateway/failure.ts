/** A failure of the gateway itself: it is told in the clear, since there may be no key to seal it with. */
export class GatewayFailure extends Error {
  constructor(
    readonly status: number,
    readonly errorCode: string,
  ) {
    super(errorCode);
  }
}

export const handshakeFailed = () => new GatewayFailure(400, 'ENCRYPTION_HANDSHAKE_FAILED');
