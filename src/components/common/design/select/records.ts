/*
 * Types shared by the selects: an option, the two modes and sizes, and a union that ties the type
 * of `onChange` to the mode.
 */
import type { IconComponent } from "@/components/common/design/icon/IconComponent";

export type SelectOption = {
  value: string;
  label: string;
  icon?: IconComponent;
  disabled?: boolean;
};

export type SelectMode = "text" | "chip";
export type SelectSize = "default" | "small";

/** One choice, or several as chips. */
export type SelectChoice =
  | { mode?: "text"; onChange?: (option: SelectOption) => void }
  | { mode: "chip"; onChange?: (options: SelectOption[]) => void };
