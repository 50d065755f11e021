/*
 * Turns a description of content and modal props into sheet options for a provider and its hook.
 * The content goes into a scrolling body.
 */
import type { ReactNode } from "react";
import { createSheetProvider } from "./createSheetProvider";
import { ScrollingBody } from "./SheetContent";
import { type BottomSheetModalProps, Handle, toSheetOptions } from "./SheetModal";
import type { SheetScrollViewProps } from "./SheetScrollView";

export type BottomSheetDescription = {
  Component: ReactNode;
  bottomSheetModalProps?: BottomSheetModalProps & { scrollViewProps?: SheetScrollViewProps };
};

const { Provider, useSheet } = createSheetProvider(
  ({ Component, bottomSheetModalProps = {} }: BottomSheetDescription) => {
    // The callbacks and scroll props are taken out because `toSheetOptions` doesn't handle them.
    // The rest is spread after `Handle`, so a caller's own `handleComponent` replaces it and null
    // hides it.
    const { scrollViewProps, onChange, onDismiss, ...look } = bottomSheetModalProps;
    return {
      backdropOpacity: 0.3,
      ...toSheetOptions({ handleComponent: Handle, ...look }),
      content: <ScrollingBody scrollViewProps={scrollViewProps}>{Component}</ScrollingBody>,
      onSnap: onChange,
      // Reports the index -1 before the dismissal, in the same order as `SheetModal`.
      onDismiss: () => {
        onChange?.(-1);
        onDismiss?.();
      },
    };
  },
);

export const VelvikBottomSheet = { Provider };
export const useVelvikBottomSheet: () => {
  show: (description: BottomSheetDescription) => void;
  hide: () => void;
} = useSheet;
