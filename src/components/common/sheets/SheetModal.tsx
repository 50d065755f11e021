/*
 * Presents a sheet from inside a screen while rendering nothing in place. Each render turns the
 * props into sheet options, which go to the open sheet after the commit. Opening and closing come
 * from `isVisible` or from the ref, and both end in the same two operations. The `sheet` ref holds
 * the current sheet and also decides whether the end of a closing one still counts. The mapping of
 * options stands apart, so other kinds of sheet can use it.
 */
import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import type { LayerEnd } from "@/components/common/layers/layersStore";
import { openSheet, type Sheet } from "./core/openSheet";
import type { SheetOptions } from "./core/sheetStore";
import type { SnapPoint } from "./core/useSheetStyles";

const styles = StyleSheet.create({
  strip: { paddingVertical: 10, alignItems: "center" },
  bar: { width: 30, height: 4, borderRadius: 4 },
});

type HandleProps = { style?: StyleProp<ViewStyle>; indicatorStyle?: StyleProp<ViewStyle> };

function DefaultHandle({ style, indicatorStyle }: HandleProps) {
  const { colors } = useColors();
  return (
    <View style={[styles.strip, style]}>
      <View style={[styles.bar, { backgroundColor: colors.border }, indicatorStyle]} />
    </View>
  );
}

export type BottomSheetModalProps = {
  /** In ascending order, as a share of the window's height ("90%") or in points. */
  snapPoints?: Exclude<SnapPoint, "auto">[] | `${number}%`;
  /** As high as the content. The default without `snapPoints`. */
  enableDynamicSizing?: boolean;
  maxDynamicContentSize?: number;
  enablePanDownToClose?: boolean;
  backgroundStyle?: StyleProp<ViewStyle>;
  /** Null hides the handle. */
  handleComponent?: ComponentType | null;
  handleStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** All sheets behave so; the names are those of the native sheet. */
  keyboardBehavior?: "interactive";
  keyboardBlurBehavior?: "restore";
  /** Gets the index of the snap point, -1 after closing. */
  onChange?: (index: number) => void;
  onDismiss?: () => void;
};

/**
 * Without `snapPoints` the result is ["auto"]; "90%" gives ["90%"], and ["50%"] with dynamic
 * sizing switched on gives ["auto", "50%"]. An empty array counts as given, so it doesn't switch
 * dynamic sizing on. An undefined `handleComponent` means the default handle, while null passes
 * through as no handle. `onChange` and `onDismiss` aren't mapped, so each caller has to connect
 * them.
 */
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
  return {
    snapPoints: enableDynamicSizing ? ["auto", ...points] : points,
    maxContentHeight: maxDynamicContentSize,
    canSwipeAway: enablePanDownToClose,
    style: backgroundStyle,
    label: accessibilityLabel,
    handle:
      HandleComponent === undefined ? (
        <DefaultHandle style={handleStyle} indicatorStyle={handleIndicatorStyle} />
      ) : (
        HandleComponent && <HandleComponent />
      ),
  };
}

export type SheetModalHandle = { present: () => void; dismiss: () => void; close: () => void };

export type SheetModalProps = BottomSheetModalProps &
  Pick<SheetOptions, "backdropOpacity" | "onPressBackdrop" | "isDismissible"> & {
    children?: ReactNode;
    /** Opens and closes the sheet, in place of the ref. */
    isVisible?: boolean;
    ref?: Ref<SheetModalHandle>;
  };

/** The content is rendered in a layer above the screens, where it gets this place's theme but no other context. */
export function SheetModal({
  ref,
  isVisible,
  children,
  backdropOpacity,
  onPressBackdrop,
  isDismissible,
  ...props
}: SheetModalProps) {
  const { onChange, onDismiss } = props;
  const sheet = useRef<Sheet>(undefined);
  const theme = useThemeSafe();
  const options: SheetOptions = {
    theme,
    ...toSheetOptions(props),
    backdropOpacity,
    onPressBackdrop,
    isDismissible,
    onSnap: onChange,
    content: children,
  };
  const latest = useRef(options);
  // Without a dependency list this runs after each commit, so an open sheet follows new children
  // and props. Layout effects run before the effect that opens the sheet, so even the first
  // opening finds current options in `latest`.
  useLayoutEffect(() => {
    latest.current = options;
    sheet.current?.update(options);
  });

  // An effect event sees the callbacks of the latest render, though the promise was subscribed to
  // when the sheet opened. Unmounting reports nothing; any other end sends -1 first and then the
  // dismissal.
  const onClosed = useEffectEvent(({ reason }: LayerEnd) => {
    if (reason === "unmounted") return;
    onChange?.(-1);
    onDismiss?.();
  });
  const open = useEffectEvent(() => {
    // Presenting a sheet that is already open changes nothing.
    if (sheet.current?.isOpen()) return;
    const opened = openSheet(latest.current);
    sheet.current = opened;
    void opened.closed.then((end) => {
      // Skipped if the sheet was reopened or unmounted while closing.
      if (sheet.current !== opened) return;
      // Cleared before the callbacks run: if `onDismiss` presents the sheet again, clearing
      // afterwards would lose the new one.
      sheet.current = undefined;
      onClosed(end);
    });
  });
  // The handle stays the same object for the component's lifetime. Both closing names share one
  // function, which does nothing when there is no sheet.
  useImperativeHandle(ref, () => {
    const dismiss = () => void sheet.current?.close();
    return { present: () => open(), dismiss, close: dismiss };
  }, []);
  // Only an explicit false closes. An undefined `isVisible` leaves the sheet to the ref.
  useEffect(() => {
    if (isVisible) open();
    else if (isVisible === false) void sheet.current?.close();
  }, [isVisible]);
  useEffect(
    () => () => {
      // The ref is emptied before closing, so the handler in `open` finds that this sheet is no
      // longer the current one and skips the callbacks.
      const opened = sheet.current;
      sheet.current = undefined;
      void opened?.close({ reason: "unmounted" });
    },
    [],
  );
  return null;
}

const HandleStyles = StyleSheet.create({
  handleContainer: {
    height: 35,
    alignItems: "center",
    justifyContent: "center",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  bar: { width: 38, height: 3, borderRadius: 100, opacity: 0.2 },
});

export const { handleContainer } = HandleStyles;

/**
 * Needs no props, which suits `handleComponent`, since that is rendered without any. Unlike the
 * default handle it paints its own background.
 */
export function Handle() {
  const { colors } = useColors();
  return (
    <View style={[handleContainer, { backgroundColor: colors.card }]}>
      <View style={[HandleStyles.bar, { backgroundColor: colors.primary }]} />
    </View>
  );
}
