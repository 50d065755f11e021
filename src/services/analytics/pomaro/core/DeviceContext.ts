/*
 * Describes the shape of the app and device data, and of the provider that supplies it.
 */
import type { PlatformType } from "./CorePlatform";

/** On which app and device an event happened. */
export type DeviceContext = {
  sdkVersion: string;
  app: { packageName: string; versionName: string; versionCode: number; cpVersion: string };
  browser?: object;
  device: {
    platform: PlatformType;
    type: "mobile" | "tablet" | "desktop" | "other";
    model: string;
    vendor: string;
    osName: string;
    osVersion: string;
    locale: string;
    timezone: string;
    carrier: string;
  };
};

/**
 * `get` is synchronous, so a provider has to have values from asynchronous sources at hand before
 * it is called.
 */
export type ContextProvider = { get: () => DeviceContext };
