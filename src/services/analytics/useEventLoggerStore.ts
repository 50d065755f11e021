/*
 * Collects analytics events in a store while logging is switched on. Code that sends events calls
 * addEventToTracker, which reads and writes the store directly and so works outside React
 * components too.
 */
import { create } from "zustand";
import { uuid } from "@/lib/uuid";
import type { AnalyticsReason, AnalyticsTool, EventProperties } from "./Analytics";

export type TrackedEvent = {
  id: string;
  eventName: string;
  params: EventProperties;
  adapters: AnalyticsTool[];
  adapterReasons: Partial<Record<AnalyticsTool, AnalyticsReason>>;
  adapterParams?: Partial<Record<AnalyticsTool, EventProperties>>;
};

type EventLoggerState = {
  isEnabled: boolean;
  events: TrackedEvent[];
  setIsEnabled: (isEnabled: boolean) => void;
  cleanEvents: () => void;
};

/**
 * At 200 stored events, one more pushes out the oldest.
 */
const MAX_EVENTS = 200;

/** Analytics events for the developers' event logger, newest first. */
export const useEventLoggerStore = create<EventLoggerState>()((set) => ({
  isEnabled: false,
  events: [],
  // Switching off stops new entries but keeps the existing ones until cleanEvents.
  setIsEnabled: (isEnabled) => set({ isEnabled }),
  cleanEvents: () => set({ events: [] }),
}));

export function addEventToTracker(
  eventName: string,
  params: EventProperties,
  adapters: AnalyticsTool[],
  adapterReasons: TrackedEvent["adapterReasons"],
  adapterParams?: TrackedEvent["adapterParams"],
) {
  const { isEnabled, events } = useEventLoggerStore.getState();
  if (!isEnabled) return;
  // The id tells apart events that share a name and parameters.
  const event: TrackedEvent = { id: uuid(), eventName, params, adapters, adapterReasons, adapterParams };
  useEventLoggerStore.setState({ events: [event, ...events].slice(0, MAX_EVENTS) });
}
