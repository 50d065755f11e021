import type { ComponentType } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { DefaultHandle } from "./DefaultHandle";
import type { SheetStop } from "./resolveStops";
import type { SheetOptions } from "./sheetStore";

export type BottomSheetModalProps = {
  /** Heights at which the sheet rests, from the lowest up: a share of the window ("90%") or points. */
  snapPoints?: Exclude<SheetStop, "auto">[] | `${number}%`;
  /** The sheet is as high as its content; so it is anyway without `snapPoints`. */
  enableDynamicSizing?: boolean;
  maxDynamicContentSize?: number;
  /** Off: pulling the sheet down doesn't close it. */
  enablePanDownToClose?: boolean;
  backgroundStyle?: StyleProp<ViewStyle>;
  /** Null: no handle. */
  handleComponent?: ComponentType | null;
  handleStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** Every sheet follows the keyboard, and returns when it hides. */
  keyboardBehavior?: "interactive";
  keyboardBlurBehavior?: "restore";
  /** The stop at which the sheet has come to rest; -1 when it is gone. */
  onChange?: (index: number) => void;
  /** After every closing, whatever caused it. */
  onDismiss?: () => void;
};

export function toSheetOptions({
  snapPoints,
  enableDynamicSizing = !snapPoints,
  maxDynamicContentSize,
  enablePanDownToClose,
  backgroundStyle,
  handleComponent: HandleComponent,
  handleStyle,
  handleIndicatorStyle,
  accessibilityLabel,
}: BottomSheetModalProps): Omit<SheetOptions, "content"> {
  const points = typeof snapPoints === "string" ? [snapPoints] : (snapPoints ?? []);
  const isHandleOwn = HandleComponent === undefined;
  return {
    stops: enableDynamicSizing ? ["auto", ...points] : points,
    maxContentHeight: maxDynamicContentSize,
    canSwipeAway: enablePanDownToClose,
    style: backgroundStyle,
    label: accessibilityLabel,
    handle: isHandleOwn ? (
      <DefaultHandle style={handleStyle} indicatorStyle={handleIndicatorStyle} />
    ) : (
      HandleComponent && <HandleComponent />
    ),
  };
}
