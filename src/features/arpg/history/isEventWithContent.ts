/*
 * Narrows an event to one with data and content; null gives false.
 */
import type { ARPGStreamEvent } from "@/features/arpg/records/history";

type EventWithContent = Required<ARPGStreamEvent>;

export const isEventWithContent = (event: ARPGStreamEvent | null | undefined): event is EventWithContent =>
  Boolean(event?.data?.content);
