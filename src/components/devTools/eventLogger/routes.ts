import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";

export type EventLoggerParamList = {
  EventLoggerListScreen: undefined;
  /** A copy, so that it stays visible after a reset of the list. */
  EventLoggerDetailScreen: TrackedEvent;
};
