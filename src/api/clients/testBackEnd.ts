import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { RequestConfig } from '@/api/types';

interface SeenRequest {
  method?: string;
  /** With the query, as it was sent. */
  path?: string;
  headers: Record<string, unknown>;
  body: string;
}

/** A back end on this machine for tests that run in Jest's "node" environment. It notes what it is asked. */
export async function startBackEnd() {
  const requests: SeenRequest[] = [];
  let answer: { status: number; body?: unknown } | 'silence' = { status: 200, body: {} };

  const server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    requests.push({ method: request.method, path: request.url, headers: request.headers, body });
    if (answer === 'silence') return;
    const text = typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body);
    response.writeHead(answer.status).end(text);
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    requests,
    /** How it answers from now on. */
    answerWith: (next: typeof answer) => {
      answer = next;
    },
    /** What a dispatch gives to its call. Each base address has a path of its own. */
    configuration: (changes: Partial<RequestConfig> = {}): RequestConfig => ({
      API_URL: `${address}/v1/`,
      API_KEY: 'key',
      API_SITE_ID: '25',
      API_DEFAULT_LANGUAGE_CODE: 'pl_PL',
      PLATFORM: 'mobile',
      API_URL_V1: `${address}/v1/`,
      API_URL_V2: `${address}/v2/`,
      API_URL_BFF: `${address}/bff/`,
      GROWTH_BOOK_HOST: `${address}/experiments/`,
      GROWTH_BOOK_CLIENT_KEY: 'client',
      QPX_HOST: `${address}/payments/`,
      CUSTOMER_SUPPORT_URL: `${address}/support/`,
      CUSTOMER_SUPPORT_APPLICATION_ID: 'app/',
      KVD_API_URL: false,
      TOKEN: 'token',
      STOREID: '100',
      sentFor: { signIn: 1, storeId: '100' },
      ...changes,
    }),
    stop: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}
