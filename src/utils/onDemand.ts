function once<Value>(make: () => Value): () => Value {
  let value: Value | undefined;
  return () => (value ??= make());
}

type Made<Makers extends Record<string, () => unknown>> = { readonly [Name in keyof Makers]: ReturnType<Makers[Name]> };

/** A record whose values are made when they are first read. */
export function onDemand<Makers extends Record<string, () => unknown>>(makers: Makers): Made<Makers>;
export function onDemand(makers: Record<string, () => unknown>): object {
  const fields = Object.entries(makers).map(([name, make]) => [name, { get: once(make), enumerable: true }]);
  return Object.defineProperties({}, Object.fromEntries(fields));
}

type Joined<Parts> = Parts extends readonly [() => infer First, ...infer Others] ? First & Joined<Others> : unknown;

/** Several records read as one, without a copy. A name is looked for in their order, and no further than need be. */
export function joinOnDemand<const Parts extends readonly (() => object)[]>(parts: Parts): Joined<Parts>;
export function joinOnDemand(makers: readonly (() => object)[]): unknown {
  const parts = makers.map(once);
  const holderOf = (name: string | symbol) => parts.find(part => name in part())?.();
  const read = (name: string | symbol) => Reflect.get(holderOf(name) ?? {}, name);
  return new Proxy(
    {},
    {
      get: (_, name) => read(name),
      has: (_, name) => holderOf(name) !== undefined,
      ownKeys: () => [...new Set(parts.flatMap(part => Object.keys(part())))],
      getOwnPropertyDescriptor: (_, name) =>
        holderOf(name) && { get: () => read(name), enumerable: true, configurable: true },
    },
  );
}
