/*
 * Puts its children into a scrolling body inside a sheet that stays closed unless `isVisible` is
 * set. The remaining props are spread last, so a caller's `backdropOpacity` replaces 0.3.
 */
import { ScrollingBody } from "./SheetContent";
import { SheetModal, type SheetModalProps } from "./SheetModal";
import type { SheetScrollViewProps } from "./SheetScrollView";

type Props = SheetModalProps & { scrollViewProps?: SheetScrollViewProps };

export const ScrollBottomSheet = ({ children, isVisible = false, scrollViewProps, ...props }: Props) => (
  <SheetModal backdropOpacity={0.3} isVisible={isVisible} {...props}>
    <ScrollingBody scrollViewProps={scrollViewProps}>{children}</ScrollingBody>
  </SheetModal>
);

ScrollBottomSheet.displayName = "ScrollBottomSheet";
