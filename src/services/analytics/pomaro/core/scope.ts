/**
 * Offers a shared test for null and undefined, and access to the global object.
 */
export type nullish = null | undefined;

export const isNullish = (value: unknown): value is nullish => value === null || value === undefined;

export const getGlobalScope = () => globalThis;
