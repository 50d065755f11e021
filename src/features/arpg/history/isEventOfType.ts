/*
 * Compares the content's type; an event without data never matches.
 */
import type { ARPGContentType, ARPGStreamEvent } from "@/features/arpg/records/history";

export const isEventOfType = (event: ARPGStreamEvent, type: ARPGContentType) =>
  event.data?.content.type === type;
