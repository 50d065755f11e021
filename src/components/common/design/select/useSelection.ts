/*
 * Turns a tap on an option into the next selection and hands it to `onChange`. Nothing is stored
 * here: the caller owns the selection and must pass the new one back in, or the old one stays.
 */
import type { IconComponent } from "@/components/common/design/ThemedIcon";

export type SelectOption = {
  value: string;
  label: string;
  icon?: IconComponent;
  disabled?: boolean;
};

export type SelectMode = "text" | "chip";
export type SelectSize = "default" | "small";

/** A single selection as text, or several as chips. */
export type SelectChoice =
  | { mode?: "text"; onChange?: (option: SelectOption) => void }
  | { mode: "chip"; onChange?: (options: SelectOption[]) => void };

type Options = SelectChoice & { currentOption?: SelectOption; currentOptions?: SelectOption[] };

/** A controlled selection. */
export function useSelection({ currentOption, currentOptions = [], ...choice }: Options) {
  const without = (value: string) => currentOptions.filter((option) => option.value !== value);
  const isSelected = (value: string) =>
    choice.mode === "chip"
      ? currentOptions.some((option) => option.value === value)
      : currentOption?.value === value;

  return {
    currentOption,
    currentOptions,
    isSelected,
    // Text mode reports the option even if it is already chosen. Chip mode toggles: with [a, b]
    // chosen, b reports [a] and c reports [a, b, c].
    select(option: SelectOption) {
      if (choice.mode !== "chip") choice.onChange?.(option);
      else choice.onChange?.(isSelected(option.value) ? without(option.value) : [...currentOptions, option]);
    },
    // Does nothing in text mode, where a choice can be replaced but not removed.
    deselectOption(value: string) {
      if (choice.mode === "chip") choice.onChange?.(without(value));
    },
  };
}
