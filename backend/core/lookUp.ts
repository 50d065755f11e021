/** Reads an own property by a name from a request, never an inherited one. */
export const lookUp = <Value>(table: Record<string, Value>, name: unknown): Value | undefined =>
  typeof name === "string" && Object.hasOwn(table, name) ? table[name] : undefined;
