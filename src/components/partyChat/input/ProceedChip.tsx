import { useRef } from "react";
import type { View } from "react-native";
import { useAriaDisabled } from "@/components/common/design/button/useAriaDisabled";
import { Chip, type ChipProps } from "@/components/common/design/Chip";
import { useIsSteady } from "@/components/common/hooks/useIsSteady";

type Props = Pick<ChipProps, "rightElement" | "state" | "onPress"> & {
  /** What has just changed it: a tap was still meant for what was there before. */
  meaning: string;
};

/** Pays for the story to go on: a tap that was meant for what lay above it doesn't. */
export function ProceedChip({ meaning, onPress, ...props }: Props) {
  const surface = useRef<View>(null);
  const isSteady = useIsSteady(meaning);
  const isOff = props.state === "disabled";
  useAriaDisabled(surface, isOff || !isSteady, isOff);
  return (
    <Chip
      {...props}
      ref={surface}
      size="small"
      variant="outline"
      label="빠른 진행"
      onPress={() => {
        if (isSteady) onPress?.();
      }}
    />
  );
}
