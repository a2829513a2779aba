/**
 * Here a database's file bears just the name it was asked for.
 */
export const fileOf = (name: string) => name;
