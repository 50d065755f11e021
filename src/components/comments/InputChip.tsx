/*
 * Shows a label, with an optional icon before it, in a small rounded chip whose cross reports a
 * removal to the parent, which must then stop rendering the chip.
 */
import X from "lucide-react-native/icons/x";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  icon?: ReactNode;
  label: string;
  /**
   * Read out by screen readers for the cross, which has no text of its own.
   */
  removeLabel: string;
  /**
   * Blocks the cross; the label looks the same.
   */
  disabled?: boolean;
  onRemove: () => void;
};

/** What will go with a comment. */
export const InputChip = ({ icon, label, removeLabel, disabled, onRemove }: Props) => (
  <HStack
    alignSelf="flex-start"
    alignItems="center"
    gap={4}
    ph={8}
    height={28}
    borderRadius={14}
    bgColor="yellowForeground"
  >
    {icon}
    <Typo size="sm" leading="none" weight="semibold">
      {label}
    </Typo>
    <ThemedIcon.Pressable
      width={14}
      color="lineGray2"
      hitSlop={10}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={removeLabel}
      onPress={onRemove}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);
