/*
 * Filters the library's messages by one module-wide level before they reach `unionLogger`. Nothing
 * passes until `enable` raises the level.
 */
import { unionLogger } from "@/services/logging/unionLogger";

export const LogLevel = { None: 0, Error: 1, Info: 2, Debug: 3 } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

let enabledLevel: LogLevel = LogLevel.None;

/** The library's own messages; the app keeps them silent. */
export const logger = {
  enable(level: LogLevel) {
    enabledLevel = level;
  },
  disable() {
    enabledLevel = LogLevel.None;
  },
  // The levels are ordered numbers: at Error (1) this passes, while info (2) and debug (3) stay
  // silent.
  error: (message: string) => void (enabledLevel >= LogLevel.Error && unionLogger.error(message)),
  info: (message: string) => void (enabledLevel >= LogLevel.Info && unionLogger.info(message)),
  debug: (message: string) => void (enabledLevel >= LogLevel.Debug && unionLogger.debug(message)),
};
