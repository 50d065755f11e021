/*
 * Tables of checkbox states for the showcases to loop over: full cases grouped by heading, and the
 * bare checked values.
 */
import type { CheckboxProps } from "@/components/common/design/Checkbox";

/**
 * The text must be unique within its group, as it becomes a React key.
 */
type Case = { text: string } & Pick<CheckboxProps, "checked" | "disabled" | "destructive">;

/** By the heading above them; numbered through. */
export const CASES: Record<string, Case[]> = {
  "Default (enabled, non-destructive)": [
    { text: "unchecked" },
    { text: "checked", checked: true },
    { text: "intermediate", checked: "intermediate" },
  ],
  Disabled: [
    { text: "disabled + unchecked", disabled: true },
    { text: "disabled + checked", disabled: true, checked: true },
    { text: "disabled + intermediate", disabled: true, checked: "intermediate" },
  ],
  "Destructive (error)": [
    { text: "destructive + unchecked", destructive: true },
    { text: "destructive + checked", destructive: true, checked: true },
  ],
};

/**
 * Position decides the number in the caption, so reordering renumbers the samples.
 */
export const BOXES: CheckboxProps["checked"][] = [false, "intermediate", true];
