/** What a table of ours holds under a name that came from outside: its own entries only. */
export const lookUp = <Value>(table: Record<string, Value>, name: unknown): Value | undefined =>
  typeof name === "string" && Object.hasOwn(table, name) ? table[name] : undefined;
