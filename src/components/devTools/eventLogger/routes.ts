import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";

export type EventLoggerParamList = {
  EventLoggerListScreen: undefined;
  /** A copy: it stays on screen when the list is emptied. */
  EventLoggerDetailScreen: TrackedEvent;
};
