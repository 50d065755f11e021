/*
 * Draws a pressable box with the current value and a chevron. It keeps no selection and opens
 * nothing itself; onPressSelect does that, and the new value returns through props.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props<Value> = {
  /** For screen readers. */
  label?: string;
  value: Value;
  renderSelectedComponent: (value: Value) => ReactNode;
  onPressSelect: () => void;
};

/**
 * The accessible name is built from value, not from what the renderer draws: "인원 설정" and 2 give
 * "인원 설정 2". Without a label, trim removes the leading space.
 */
export const SelectInput = <Value,>({
  label = "",
  value,
  renderSelectedComponent,
  onPressSelect,
}: Props<Value>) => (
  <HStack.Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label} ${value}`.trim()}
    onPress={onPressSelect}
    alignItems="center"
    width="100%"
    height={40}
    ph={12}
    borderRadius={8}
    borderColor="input"
    bgColor="card"
  >
    <VStack flex={1}>{renderSelectedComponent(value)}</VStack>
    <ThemedIcon color="lineGray2" width={16}>
      <ChevronDown />
    </ThemedIcon>
  </HStack.Pressable>
);
