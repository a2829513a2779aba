const importing = /(?:\bfrom |^import |\b(?:import|require)\(\s*)'([^'\n]+)'/gm;

/** What a formatted source imports, exports again or loads later. */
export const specifiersIn = (source: string) => [...source.matchAll(importing)].flatMap(match => match[1] ?? []);
