/** Reads a list of ids from a request. */
export const toIds = (value: unknown): string[] => (Array.isArray(value) ? value.map(String) : []);
