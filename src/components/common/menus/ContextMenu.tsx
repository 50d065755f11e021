/*
 * Wraps its children so that a long press, a browser's contextmenu event, a keyboard button or the
 * ref's handle opens a popup menu at a point. These routes share `open`, which refuses while
 * disabled, without actions or while a menu is shown, and otherwise keeps the popup's handle in
 * the `shown` ref. Closing comes back through `reportClosed`, reached from the menu's `onClose`,
 * its `closed` promise and the handle's `close`. The ref lets only the first of them through, so
 * each opened menu is reported closed once.
 */
import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { Platform, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import type { Point } from "@/components/common/layers/anchor/placement";
import { createPopup } from "@/components/common/popups/core/createPopup";
import { haptic } from "@/platform/haptic";
import { preventNextClick } from "@/platform/mouse";
import { type ContextMenuAction, ContextMenuView } from "./ContextMenuView";
import { MenuButton } from "./MenuButton";

const contextMenuPopup = createPopup(ContextMenuView, {
  shouldWaitForUserInteraction: true,
  keepsKeyboard: true,
});

/** Native screen readers offer these actions without opening the menu. */
export const getAccessibilityActions = (actions: ContextMenuAction[]): ViewProps =>
  Platform.OS === "web"
    ? {}
    : {
        accessible: true,
        accessibilityActions: actions.map(({ id, label }) => ({ name: id, label })),
        onAccessibilityAction: ({ nativeEvent }) =>
          actions.find(({ id }) => id === nativeEvent.actionName)?.onPress(),
      };

/** Handles the right mouse button and the menu key in browsers. */
function useContextMenuEvent(view: RefObject<View | null>, open: (point: Point) => boolean) {
  // Lets the listener stay attached across renders and still call the newest `open`, with the
  // current actions and disabled state.
  const onOpen = useEffectEvent(open);
  useEffect(() => {
    if (Platform.OS !== "web") return;
    const root = view.current as HTMLElement | null;
    const onContextMenu = (event: MouseEvent) => {
      // The browser's own menu is suppressed only if this one opened. With no actions, for
      // example, `open` returns false and the browser's menu appears as usual.
      if (onOpen({ x: event.clientX, y: event.clientY })) event.preventDefault();
    };
    root?.addEventListener("contextmenu", onContextMenu);
    return () => root?.removeEventListener("contextmenu", onContextMenu);
  }, [view]);
}

export type { ContextMenuAction } from "./ContextMenuView";

export type ContextMenuHandle = {
  open: (point: Point) => void;
  close: () => void;
  disable: () => void;
  enable: () => void;
};

type OpenMenu = ReturnType<typeof contextMenuPopup.open>;

type Props = {
  ref?: Ref<ContextMenuHandle>;
  children?: ReactNode;
  actions: ContextMenuAction[];
  disabled?: boolean;
  /** Accessible name of the menu button for keyboard users. */
  label?: string;
  /** The child has nothing pressable inside: native screen readers treat it as one element. */
  isText?: boolean;
  onVisibilityChange?: (isVisible: boolean) => void;
  /** Duration of the long press. */
  minDuration?: number;
  /** `backgroundColor` sets the backdrop's colour. */
  backdropStyle?: StyleProp<ViewStyle>;
  menuStyle?: StyleProp<ViewStyle>;
};

/**
 * A longer label is cut here, so that the button's spoken name stays short.
 */
const LABEL_LENGTH = 30;

/**
 * Overrides the button's default `top: "50%"` and `marginTop: -16`, which moves it from the middle
 * of the right edge to the top.
 */
const styles = StyleSheet.create({ button: { top: 0, marginTop: 0 } });

/** Opens a menu on a long press. */
export function ContextMenu({
  ref,
  children,
  actions,
  disabled = false,
  label,
  isText = false,
  onVisibilityChange,
  minDuration = 500,
  backdropStyle,
  menuStyle,
}: Props) {
  const view = useRef<View>(null);
  // A ref, not state: a second trigger in the same moment must see the open menu before any render
  // happens.
  const shown = useRef<OpenMenu>(null);
  const [state, setState] = useState({ isDisabled: disabled, disabled });
  // A changed prop overrides what the handle last set. After `disable()` the state is `isDisabled:
  // true, disabled: false` and stays so while the prop is false; once the prop goes to true and
  // back to false, the menu is enabled again.
  if (state.disabled !== disabled) setState({ isDisabled: disabled, disabled });
  const setDisabled = (isDisabled: boolean) => setState((current) => ({ ...current, isDisabled }));

  function reportClosed(menu: OpenMenu | null) {
    // A late report from an earlier menu must not clear a newer one that has since taken its
    // place.
    if (!menu || shown.current !== menu) return;
    shown.current = null;
    onVisibilityChange?.(false);
  }

  function open(point: Point) {
    if (state.isDisabled || !actions.length || shown.current) return false;
    preventNextClick();
    haptic.medium();
    onVisibilityChange?.(true);
    const position = { ...point, width: 0, height: 0 };
    // `menu` has its value only after `contextMenuPopup.open` returns, so `onClose` must not be
    // called during that call.
    const onClose = () => reportClosed(menu);
    const menu = contextMenuPopup.open({ actions, position, onClose, backdropStyle, menuStyle });
    shown.current = menu;
    // A second route to the same report, for a close that `onClose` didn't announce. If it did,
    // `shown` no longer holds this menu and nothing happens.
    void menu.closed.then(onClose);
    return true;
  }
  useContextMenuEvent(view, open);

  // Without a dependency list the handle is renewed on each render, so its `open` works with the
  // current props and state.
  useImperativeHandle(ref, () => ({
    open,
    close() {
      void shown.current?.close();
      // Reports at once instead of waiting for the menu's closing phase. Without an open menu both
      // lines do nothing.
      reportClosed(shown.current);
    },
    disable: () => setDisabled(true),
    enable: () => setDisabled(false),
  }));

  const isOffered = !state.isDisabled && actions.length > 0;
  const longPress = Gesture.LongPress()
    .enabled(!state.isDisabled)
    .minDuration(minDuration)
    .runOnJS(true)
    .onStart(({ absoluteX, absoluteY }) => {
      open({ x: absoluteX, y: absoluteY });
    });

  return (
    <GestureDetector gesture={longPress} touchAction="manipulation">
      <View ref={view} collapsable={false} {...(isText && isOffered && getAccessibilityActions(actions))}>
        {children}
        {label && isOffered && (
          <MenuButton
            label={`더 보기, ${label.slice(0, LABEL_LENGTH)}`}
            onOpen={open}
            isForKeysOnly
            style={styles.button}
          />
        )}
      </View>
    </GestureDetector>
  );
}
ContextMenu.displayName = "ContextMenu";
