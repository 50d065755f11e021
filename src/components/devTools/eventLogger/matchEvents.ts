/*
 * Gives impressions and clicks a status by the kinds of event that share their `imp_id`. A first
 * pass collects the kinds for each id and a second reads the finished groups, so the order of the
 * events doesn't matter.
 */
import type { TrackedEvent } from "@/services/analytics/useEventLoggerStore";

export type MatchingStatus = "matched" | "waiting" | "missing";

type Kind = "impression" | "click";

function getKind({ eventName }: TrackedEvent): Kind | undefined {
  if (eventName.startsWith("imp_")) return "impression";
  return eventName.startsWith("click_") ? "click" : undefined;
}

/** Matches impressions with clicks by their `imp_id`, if `isId` accepts it. */
export function matchEvents(
  events: TrackedEvent[],
  isId: (id: unknown) => boolean,
): Map<string, MatchingStatus> {
  const groups = new Map<unknown, Set<Kind>>();
  const known = events.flatMap((event) => {
    const kind = getKind(event);
    return kind ? [{ id: event.id, kind, imp: event.params.imp_id }] : [];
  });
  for (const { kind, imp } of known) {
    // The set holds a repeated kind once: two impressions with the same id stay at size 1 and are
    // still waiting.
    if (isId(imp)) groups.set(imp, (groups.get(imp) ?? new Set()).add(kind));
  }
  return new Map(
    known.map(({ id, kind, imp }) => {
      const isMatched = isId(imp) && groups.get(imp)?.size === 2;
      return [id, isMatched ? "matched" : kind === "click" ? "missing" : "waiting"];
    }),
  );
}
