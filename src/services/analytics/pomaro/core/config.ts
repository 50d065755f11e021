/*
 * Defines the library's settings and merges the caller's options over the defaults. An option that
 * is missing, null or undefined falls back to its default.
 */
import { ENV } from "@/platform/env";
import { LogLevel } from "./logger";
import { MINUTES } from "./SystemClock";
import { isNullish, type nullish } from "./scope";

export type PomaroConfig = {
  logLevel: LogLevel;
  /** The quiet time after which a new session starts. */
  sessionTimeoutInMillis: number;
  serverUrl: string;
  snapshotCapacity: number;
};
export type PomaroOptions = { [Name in keyof PomaroConfig]?: PomaroConfig[Name] | nullish };

export const getDefaultConfig = (): PomaroConfig => ({
  logLevel: LogLevel.None,
  sessionTimeoutInMillis: 30 * MINUTES,
  serverUrl: ENV.EVENT_GATEWAY_URL,
  snapshotCapacity: 10,
});

export function buildConfig(options: PomaroOptions): PomaroConfig {
  // Spreading an explicit undefined would erase the default, so such entries go first. Values like
  // 0 stay: `{ logLevel: 0 }` is kept as given.
  const given = Object.entries(options).filter(([, value]) => !isNullish(value));
  return { ...getDefaultConfig(), ...Object.fromEntries(given) };
}
