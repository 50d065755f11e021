/*
 * Stacks a FieldLabel above a SelectInput and passes the label to both, so the visible text and
 * the accessible name agree. The press goes to the caller, which opens the choices and sends back
 * a new value.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { FieldLabel, type FieldLabelProps } from "./FieldLabel";
import { SelectInput } from "./SelectInput";

type Props<Value> = Partial<FieldLabelProps> & {
  value: Value;
  renderSelectedComponent?: (value: Value) => ReactNode;
  onPressSelect: () => void;
};

/**
 * Draws 2 as "2" but leaves the box blank for an object or undefined, which need their own
 * renderer.
 */
const renderText = (value: unknown) =>
  typeof value === "string" || typeof value === "number" ? <Typo size="sm">{value}</Typo> : null;

/** A labelled choice that opens elsewhere. */
export const SelectField = <Value,>({
  label,
  value,
  renderSelectedComponent = renderText,
  onPressSelect,
  ...texts
}: Props<Value>) => (
  <VStack gap={12}>
    {label ? <FieldLabel {...texts} label={label} /> : null}
    <SelectInput
      label={label}
      value={value}
      renderSelectedComponent={renderSelectedComponent}
      onPressSelect={onPressSelect}
    />
  </VStack>
);
