/** "intermediate" stands for a choice that is made in part. */
export type CheckedValue = boolean | "intermediate";

export function toState(checked?: CheckedValue): "checked" | "intermediate" | "unchecked" {
  if (checked === "intermediate") return "intermediate";
  return checked ? "checked" : "unchecked";
}
