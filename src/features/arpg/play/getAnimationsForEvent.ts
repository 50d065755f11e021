/*
 * Turns a stream event into the ordered names of the animations that precede it; an event without
 * content, or of a type not listed in the switch, gives an empty list.
 */
import { isEventWithContent } from "@/features/arpg/history/isEventWithContent";
import type { ARPGStreamEvent } from "@/features/arpg/records/history";
import type { ARPGAnimationType } from "./ARPGAnimation";

/** Animations to play in order before the event is shown. */
export function getAnimationsForEvent(event: ARPGStreamEvent): ARPGAnimationType[] {
  if (!isEventWithContent(event)) return [];
  const { type, result, isChanged } = event.data.content;
  // A missing result counts as "fail" too.
  const outcome = result === "success" ? "success" : "fail";
  switch (type) {
    case "judgeResult":
      return ["dice", outcome];
    case "judgeInterveneResult":
      // An unchanged "success" gives ["dice", "success"]; a changed result skips the dice and
      // plays "over-turn" alone.
      return isChanged ? ["over-turn"] : ["dice", outcome];
    case "judgeDeathResult":
      return ["death-dice", outcome];
    case "respawn":
      return ["respawn"];
    case "returnByDeathUpdate":
      return ["return-by-death"];
    default:
      return [];
  }
}
