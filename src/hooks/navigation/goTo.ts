import { CommonActions } from '@react-navigation/native';

/** A navigator follows each record of a way down once only, so a way that is kept in a table would work one time. */
function anew(params: unknown): object | undefined {
  if (typeof params !== 'object' || params === null) return undefined;
  if (!('screen' in params)) return params;
  return 'params' in params ? { ...params, params: anew(params.params) } : { ...params };
}

/** Opens a route, or returns to it when it is open already. */
export const goTo = (name: string, params?: object) => CommonActions.navigate(name, anew(params), { pop: true });
