/**
 * Writes a version for event properties: 3 becomes "v3".
 */
export const formatAnalyticsVersion = (version: number) => `v${version}`;
