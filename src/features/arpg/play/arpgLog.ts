import { unionLogger } from "@/services/logging/unionLogger";

/** Ids and states only: what players write stays out of logs. */
export const arpgLog = {
  info: (message: string, context?: Record<string, unknown>) => unionLogger.info(message, context),
  error: (message: string, context?: Record<string, unknown>) => unionLogger.error(message, context),
};
