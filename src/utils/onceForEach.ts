/** Works a result out once for each record or list, which must never change, and forgets it with them. */
export function onceForEach<Source extends object, Result extends object>(workOut: (source: Source) => Result) {
  const results = new WeakMap<Source, Result>();
  return (source: Source): Result => {
    let result = results.get(source);
    if (!result) {
      result = workOut(source);
      results.set(source, result);
    }
    return result;
  };
}
