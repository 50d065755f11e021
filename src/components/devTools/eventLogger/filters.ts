/*
 * Holds the choices for filtering events and applies a filter to them. Within one list a single
 * hit is enough, but an event has to pass both lists.
 */
import type { AnalyticsTool } from "@/services/analytics/constants";
import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";

export const EVENT_PREFIXES = [
  "view_",
  "imp_",
  "click_",
  "expose_",
  "generate_",
  "trigger_",
  "process_",
  "done_",
];

export const EVENT_ADAPTERS: { label: string; key: AnalyticsTool; short: string }[] = [
  { label: "Mixpanel", key: "mixpanel", short: "MP" },
  { label: "Firebase", key: "firebase", short: "FB" },
  { label: "Pomaro", key: "pomaro", short: "POM" },
];

export const getAdapterShortLabel = (adapter: string) =>
  EVENT_ADAPTERS.find(({ key }) => key === adapter)?.short;

export type EventFilter = { prefixes: string[]; adapters: AnalyticsTool[] };

/**
 * With the prefixes imp_ and click_ and the adapter firebase, click_card passes if its adapters
 * include firebase, while view_home is dropped whatever its adapters are.
 */
export const filterEvents = (events: TrackedEvent[], { prefixes, adapters }: EventFilter) =>
  events.filter(
    (event) =>
      (!prefixes.length || prefixes.some((prefix) => event.eventName.startsWith(prefix))) &&
      (!adapters.length || adapters.some((adapter) => event.adapters.includes(adapter))),
  );
