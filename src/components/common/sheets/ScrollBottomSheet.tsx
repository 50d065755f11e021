import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from "react";
import type { SheetScrollViewProps } from "./SheetScrollView";
import { ScrollingBody } from "./sheet/ScrollingBody";
import { SheetModal, type SheetModalHandle, type SheetModalProps } from "./sheet/SheetModal";

type Props = Omit<SheetModalProps, "ref"> & {
  children?: ReactNode;
  isVisible?: boolean;
  scrollViewProps?: SheetScrollViewProps;
  ref?: Ref<SheetModalHandle>;
};

/** A sheet with a scrolling body, open while `isVisible` says so. */
export function ScrollBottomSheet({ children, isVisible = false, scrollViewProps, ref, ...props }: Props) {
  const sheet = useRef<SheetModalHandle>(null);
  useImperativeHandle(ref, () => sheet.current as SheetModalHandle, []);
  useEffect(() => {
    if (isVisible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isVisible]);
  return (
    <SheetModal backdropOpacity={0.3} {...props} ref={sheet}>
      <ScrollingBody scrollViewProps={scrollViewProps}>{children}</ScrollingBody>
    </SheetModal>
  );
}

ScrollBottomSheet.displayName = "ScrollBottomSheet";
