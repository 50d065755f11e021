import type { SafetyFilter } from "@/features/content/records";

/** What a link's filter asks of a list; one that is unknown asks nothing. */
export function toSafetyFilter(filter: string | undefined): SafetyFilter {
  if (filter === "isAdultOnly") return { isAdultOnly: true };
  return filter === "isSafetyOnly" ? { isSafetyOnly: true } : {};
}
