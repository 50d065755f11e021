import { unionLogger } from "@/services/unionLogger";

/** Log ids and states only, never text written by players. */
export const arpgLog = {
  info: (message: string, context?: Record<string, unknown>) => unionLogger.info(message, context),
  error: (message: string, context?: Record<string, unknown>) => unionLogger.error(message, context),
};
