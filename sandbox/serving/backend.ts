import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';

import type { Site } from './site';

export type SandboxEnv = {
  Bindings: HttpBindings;
  Variables: {
    site: Site;
    /** The access token that came with the request, '' for none. An endpoint for users asks `signedIn` whose it is. */
    token: string;
  };
};

/** A back end is a list of routes; `context.get('site')` is the market that the request came for. */
export const backend = () => new Hono<SandboxEnv>();
