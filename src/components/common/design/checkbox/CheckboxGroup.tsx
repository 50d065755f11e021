/*
 * Holds the selected values of a set of checkboxes and shares them, with a toggle function,
 * through context. The selection lives here or, when `values` is given, with the caller, who then
 * has to pass the new list back for a press to show.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { spacing } from "@/components/common/design/tokens/scales";
import { resolveSpacing, type SpacingToken } from "@/components/common/design/utils/resolvers";
import { CheckboxGroupContext } from "./CheckboxGroupContext";
import type { CheckboxVariant } from "./CheckboxRow";

export type CheckboxGroupProps = {
  children?: ReactNode;
  disabled?: boolean;
  /** Side by side with wrapping, not one below the other. */
  row?: boolean;
  gap?: SpacingToken;
  /** The choice, when the caller keeps it. */
  values?: readonly string[];
  defaultItems?: readonly string[];
  onChangeItems?: (values: string[]) => void;
  itemVariant?: CheckboxVariant;
};

export function CheckboxGroup({
  children,
  disabled = false,
  row = false,
  gap,
  values,
  defaultItems = [],
  onChangeItems,
  itemVariant = "card",
}: CheckboxGroupProps) {
  // Read on the first render; later changes of `defaultItems` have no effect.
  const [own, setOwn] = useState(defaultItems);
  const selectedValues = values ?? own;

  const onToggle = (value: string) => {
    // A newly chosen value goes to the end: ["b"] plus "a" gives ["b", "a"], and pressing "b" then
    // leaves ["a"].
    const next = selectedValues.includes(value)
      ? selectedValues.filter((each) => each !== value)
      : [...selectedValues, value];
    if (!values) setOwn(next);
    onChangeItems?.(next);
  };

  return (
    <CheckboxGroupContext value={{ selectedValues, onToggle, disabled, itemVariant }}>
      <View
        style={{
          flexDirection: row ? "row" : "column",
          flexWrap: row ? "wrap" : "nowrap",
          gap: resolveSpacing(gap) ?? spacing[3],
        }}
      >
        {children}
      </View>
    </CheckboxGroupContext>
  );
}
