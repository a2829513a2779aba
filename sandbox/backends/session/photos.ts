/*
 * Keeps uploaded photos in the world of a market and serves them. The name with its .jpg ending is
 * both the key in the map and the last part of the address, so the route finds it unchanged.
 */
import { randomUUID } from 'node:crypto';
import { backend, type SandboxEnv } from '@sandbox/serving/backend';
import type { Context } from 'hono';

/** Stores an uploaded photo. Returns its address, a new one each time. */
export function keepPhoto<Env extends SandboxEnv>(context: Context<Env>, base64: string): string {
  const { market, world } = context.get('site');
  const name = `${randomUUID()}.jpg`;
  world.photos.set(name, base64);
  return `${new URL(context.req.url).origin}/${market}/photos/${name}`;
}

export const photos = backend().get('/:name', context => {
  const photo = context.get('site').world.photos.get(context.req.param('name'));
  return photo
    ? context.body(Buffer.from(photo, 'base64'), 200, { 'content-type': 'image/jpeg' })
    : context.body(null, 404);
});
