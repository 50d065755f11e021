import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from "react";
import { useThemeSafe } from "@/components/common/design/theme/ThemeContext";
import type { LayerEnd } from "@/components/common/layers/layersStore";
import { openSheet, type Sheet } from "./openSheet";
import type { SheetOptions } from "./sheetStore";
import { type BottomSheetModalProps, toSheetOptions } from "./toSheetOptions";

export type SheetModalHandle = { present: () => void; dismiss: () => void; close: () => void };

export type SheetModalProps = BottomSheetModalProps &
  Pick<SheetOptions, "backdropOpacity" | "onPressBackdrop" | "isDismissible"> & {
    children?: ReactNode;
    ref?: Ref<SheetModalHandle>;
  };

/**
 * A sheet that a screen mounts and opens through its handle. The content is drawn above the screens: it follows this
 * component's properties and theme, but sees no other context of this place.
 */
export function SheetModal({
  ref,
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
    onRest: onChange,
    content: children,
  };
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
    sheet.current?.update(options);
  });

  const onClosed = useEffectEvent(({ reason }: LayerEnd) => {
    if (reason === "unmounted") return;
    onChange?.(-1);
    onDismiss?.();
  });
  const open = useEffectEvent(() => {
    if (sheet.current?.isOpen()) return;
    const opened = openSheet(latest.current);
    sheet.current = opened;
    void opened.closed.then((end) => {
      // Opened again while it was still closing: to the caller it has stayed open.
      if (sheet.current !== opened) return;
      sheet.current = undefined;
      onClosed(end);
    });
  });
  useImperativeHandle(ref, () => {
    const dismiss = () => void sheet.current?.close();
    return { present: () => open(), dismiss, close: dismiss };
  }, []);
  useEffect(() => () => void sheet.current?.close({ reason: "unmounted" }), []);
  return null;
}
