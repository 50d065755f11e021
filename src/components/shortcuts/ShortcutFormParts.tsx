/*
 * Building blocks for screens that edit a shortcut: a bottom button bar, a label with a required
 * mark, a loading placeholder and a hook that leaves the screen after a failed load. The views
 * keep no state and draw from their props or the window's width. The hook takes the result of a
 * query and reacts once that query has an error and no data.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Main button at the bottom of a shortcut's screen. */
export const ShortcutCta = (button: Pick<ButtonProps, "label" | "disabled" | "loading" | "onPress">) => (
  <VStack bgColor="card" borderTopWidth={1} borderTopColor="border" ph={20} pv={12}>
    <Button {...button} fullWidth />
  </VStack>
);

/** Marked as required. */
export const ShortcutFieldLabel = ({ label, hasError = false }: { label: string; hasError?: boolean }) => (
  <HStack gap={2}>
    <Typo size="sm" weight="semibold" fontColor={hasError ? "destructive" : "foreground"}>
      {label}
    </Typo>
    <Typo aria-hidden size="sm" weight="semibold" fontColor={hasError ? "destructive" : "brand"}>
      *
    </Typo>
  </HStack>
);

const MARGIN = 20;
/**
 * One placeholder is drawn per entry, so a new number adds another label and box.
 */
const FIELD_HEIGHTS = [44, 44, 120];

export function ShortcutEditSkeleton() {
  // The shimmer blocks need a width in numbers, so both side margins come off the frame: 390
  // leaves 350 for a box and 105 for its label.
  const width = useWindowFrame().width - 2 * MARGIN;
  return (
    <VStack ph={MARGIN} pv={20} gap={24} testID="shortcut-skeleton">
      {FIELD_HEIGHTS.map((height, index) => (
        <VStack key={index} gap={8}>
          <ShimmerSkeleton width={width * 0.3} height={16} borderRadius={4} />
          <ShimmerSkeleton width={width} height={height} borderRadius={8} />
        </VStack>
      ))}
    </VStack>
  );
}

/** Shows the error and goes back when the shortcut can't be loaded. */
export function useGoBackOnLoadError({ data, error }: Pick<UseQueryResult, "data" | "error">) {
  const { goBack } = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  // A failed refetch keeps the earlier data, so it doesn't count as missing and the user stays on
  // the screen.
  const isMissing = error !== null && data === undefined;
  // As an effect event this reads the latest error and handlers without making them dependencies,
  // so a new `goBack` can't trigger a second exit.
  const leave = useEffectEvent(() => {
    handleErrorWithToast(error);
    goBack();
  });
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);
}
