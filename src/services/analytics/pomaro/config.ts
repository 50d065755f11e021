/*
 * Holds the settings, log filter and clock that the other modules share. `buildConfig` lays the
 * caller's options over the defaults, and the resulting `logLevel` takes effect once it is passed
 * to `logger.enable`.
 */
import { ENV } from "@/platform/env";
import { unionLogger } from "@/services/unionLogger";

export const LogLevel = { None: 0, Error: 1, Info: 2, Debug: 3 } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

/**
 * One level for the whole module: enabling or disabling affects everyone who imports `logger`.
 */
let enabledLevel: LogLevel = LogLevel.None;

export const logger = {
  enable(level: LogLevel) {
    enabledLevel = level;
  },
  disable() {
    enabledLevel = LogLevel.None;
  },
  // A message passes if its level is at or below the enabled one: with Info (2), errors (1) and
  // infos (2) pass, but debug messages (3) don't.
  error: (message: string) => void (enabledLevel >= LogLevel.Error && unionLogger.error(message)),
  info: (message: string) => void (enabledLevel >= LogLevel.Info && unionLogger.info(message)),
  debug: (message: string) => void (enabledLevel >= LogLevel.Debug && unionLogger.debug(message)),
};

export type nullish = null | undefined;

export const isNullish = (value: unknown): value is nullish => value === null || value === undefined;

export const getGlobalScope = () => globalThis;

export const SECONDS = 1000;
const MINUTES = 60 * SECONDS;

export const SystemClock = { now: () => Date.now() };

export type PomaroConfig = {
  logLevel: LogLevel;
  /** Time without events after which a new session starts. */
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
  // Without this filter a null would overwrite its default in the spread below. `{
  // snapshotCapacity: null }` keeps 10, while 0 counts as given and replaces it.
  const given = Object.entries(options).filter(([, value]) => !isNullish(value));
  return { ...getDefaultConfig(), ...Object.fromEntries(given) };
}
