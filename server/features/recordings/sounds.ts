import type { IncomingMessage, ServerResponse } from 'node:http';
import { authenticate } from '../../accounts/sessions';
import { readKept } from '../../learnerFiles';
import { soundsOf } from './takes';

function listenerOf({ headers }: IncomingMessage): string | undefined {
  try {
    return authenticate(headers.authorization?.replace(/^Bearer /, '') ?? '').account.id;
  } catch {
    return undefined;
  }
}

/**
 * The sound of a take, for its owner alone. Players bring the token and nothing else, so that the sealed gateway would
 * refuse them.
 */
export async function answerRecording(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const listener = listenerOf(request);
  if (!listener) return void response.writeHead(401).end();
  const [, id = ''] = /^\/recordings\/([\w-]+)$/.exec(request.url ?? '') ?? [];
  const sound = soundsOf(listener).get(id);
  const bytes = sound && (await readKept(sound));
  if (!bytes) return void response.writeHead(404).end();
  response.writeHead(200, {
    'Content-Type': sound.type,
    'Cache-Control': 'no-store',
    'X-Content-Type-Options': 'nosniff',
  });
  response.end(bytes);
}
