import type { IncomingMessage } from 'node:http';
import { GatewayFailure } from './failure';

/** Whatever comes after the limit is read and forgotten, so that the sender hears the refusal. */
export function readBody(request: IncomingMessage, limit: number): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    let parts: Buffer[] = [];
    let size = 0;
    request.on('data', (part: Buffer) => {
      size += part.length;
      if (size <= limit) return void parts.push(part);
      parts = [];
      reject(new GatewayFailure(413, 'REQUEST_TOO_LARGE'));
    });
    request.on('end', () => resolve(Buffer.concat(parts)));
    request.on('error', reject);
  });
}
