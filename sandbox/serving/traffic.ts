import { setTimeout as wait } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';

import type { SandboxEnv } from './backend';

/** A photo is megabytes of base64, and the bench asks for the whole log every second. */
const withoutPhoto = (name: string, value: unknown) =>
  /^image(Base64)?$/.test(name) && typeof value === 'string' && value.length > 2000
    ? `(${value.length} characters)`
    : value;

async function bodyOf(context: Context): Promise<unknown> {
  const text = await context.req.raw.clone().text();
  if (!text) return undefined;
  try {
    return JSON.parse(text, withoutPhoto);
  } catch {
    return text;
  }
}

const hangUp = (signal: AbortSignal) =>
  new Promise<void>(resolve => signal.addEventListener('abort', () => resolve(), { once: true }));

/** Breaks the connection after the headers. Before them, a browser would send the request again by itself. */
function loseAnswer({ env }: Context<SandboxEnv>) {
  env.outgoing.write('{', () => env.outgoing.destroy());
  return RESPONSE_ALREADY_SENT;
}

/** Logs every request and lets an endpoint fail, answer late or keep silent when it was asked to. */
export const traffic: MiddlewareHandler<SandboxEnv> = async (context, next) => {
  const site = context.get('site');
  const method = context.req.method;
  const path = context.req.path.split('/').slice(2).join('/');
  const start = Date.now();
  const entry = site.record({
    method,
    path,
    query: context.req.query(),
    headers: context.req.header(),
    body: await bodyOf(context),
  });

  const fault = site.faultFor(method, path);
  if (fault?.kind === 'silent') {
    await hangUp(context.req.raw.signal);
    return context.body(null);
  }
  if (fault?.kind === 'late') await wait(fault.seconds * 1000);
  if (fault?.kind === 'fail') {
    const body = JSON.stringify(fault.body ?? { message: 'This endpoint was asked to fail.' });
    const bodyless = fault.status === 204 || fault.status === 304;
    context.res = new Response(bodyless ? null : body, {
      status: fault.status,
      headers: { 'content-type': 'application/json' },
    });
  } else {
    await next();
    if (fault?.kind === 'lost') context.res = loseAnswer(context);
  }
  entry.status = context.res.status;
  entry.milliseconds = Date.now() - start;
};
