export const ANALYTICS_TOOL = { FIREBASE: "firebase", MIXPANEL: "mixpanel", POMARO: "pomaro" } as const;
export type AnalyticsTool = (typeof ANALYTICS_TOOL)[keyof typeof ANALYTICS_TOOL];

/** Why a target received an event: the caller named it, or named none. */
export const ANALYTICS_REASON = { DEFAULT: "default", EXPLICIT: "explicit" } as const;
export type AnalyticsReason = (typeof ANALYTICS_REASON)[keyof typeof ANALYTICS_REASON];

export type EventProperties = Record<string, unknown>;
