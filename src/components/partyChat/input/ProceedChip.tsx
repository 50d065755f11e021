import { useRef } from "react";
import type { View } from "react-native";
import { useAriaDisabled } from "@/components/common/design/button/useAriaDisabled";
import { Chip, type ChipProps } from "@/components/common/design/Chip";
import { useIsSteady } from "@/components/common/hooks/useIsSteady";

type Props = Pick<ChipProps, "rightElement" | "onPress"> & { isDisabled: boolean };

/** Pays for the story to go on: a tap that was meant for what lay above it doesn't, nor one from before it came on. */
export function ProceedChip({ isDisabled, onPress, ...props }: Props) {
  const surface = useRef<View>(null);
  const isSteady = useIsSteady(String(isDisabled));
  useAriaDisabled(surface, isDisabled || !isSteady, isDisabled);
  return (
    <Chip
      {...props}
      ref={surface}
      size="small"
      variant="outline"
      label="빠른 진행"
      state={isDisabled ? "disabled" : "default"}
      onPress={() => {
        if (isSteady) onPress?.();
      }}
    />
  );
}
