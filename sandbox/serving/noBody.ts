import type { MiddlewareHandler } from 'hono';

import { isRecord } from '@/utils/isRecord';

import type { SandboxEnv } from './backend';

/** A list, or a record whose `data` is one. */
const isEmptyList = (body: unknown): boolean =>
  Array.isArray(body) ? body.length === 0 : isRecord(body) && isEmptyList(body.data);

/** For a list that the back end answers without a body when it has no entries. */
export const noBodyWhenEmpty: MiddlewareHandler<SandboxEnv> = async (context, next) => {
  await next();
  if (context.res.status !== 200 || !isEmptyList(await context.res.clone().json())) return;
  context.res = new Response(null, { status: 204 });
};
