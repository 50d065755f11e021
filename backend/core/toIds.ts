/** The ids that a request names; anything else names none. */
export const toIds = (value: unknown): string[] => (Array.isArray(value) ? value.map(String) : []);
