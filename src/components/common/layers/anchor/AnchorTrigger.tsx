import type { ReactNode, RefObject } from "react";
import { Platform, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { preventNextClick } from "@/platform/mouse";
import { useWebPress } from "./useWebPress";

const styles = StyleSheet.create({ trigger: { alignSelf: "flex-start" } });
const isWeb = Platform.OS === "web";

type Props = {
  ref: RefObject<View | null>;
  isOpen: boolean;
  opens: "menu" | "dialog";
  onOpen: () => void;
  disabled?: boolean;
  /** Opens on a long press of this duration; a tap calls `onTap`. */
  longPressDelay?: number;
  onTap?: () => void;
  onPressIn?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const stop = (event: { stopPropagation: () => void }) => event.stopPropagation();

/** Native screen readers treat the trigger as one button. */
function getPressProps({ isOpen, disabled, longPressDelay, onOpen, onTap }: Props): object {
  if (isWeb) return { onClick: stop };
  const tap = longPressDelay === undefined ? undefined : onTap;
  return {
    accessible: true,
    accessibilityRole: "button",
    accessibilityState: { disabled, expanded: isOpen },
    accessibilityActions: [{ name: "activate" }, ...(tap ? [{ name: "open", label: "메뉴 열기" }] : [])],
    onAccessibilityAction({ nativeEvent: { actionName } }) {
      if (disabled) return;
      if (tap && actionName === "activate") tap();
      else onOpen();
    },
  } satisfies ViewProps;
}

/** Wraps the element that opens a panel and anchors it. The child's own press handler still works. */
export function AnchorTrigger(props: Props) {
  const { ref, isOpen, opens, disabled = false, longPressDelay, onOpen, onPressIn, style, children } = props;
  const opensByTap = longPressDelay === undefined;
  const onPress = opensByTap ? onOpen : props.onTap;
  useWebPress(ref, { isOpen, opens, disabled, onPress });

  const tap = Gesture.Tap()
    .enabled(!disabled)
    .runOnJS(true)
    .onBegin(() => onPressIn?.())
    .onEnd((_event, isDone) => {
      if (isDone && !isWeb) onPress?.();
    });
  const longPress = Gesture.LongPress()
    .enabled(!disabled)
    .minDuration(longPressDelay ?? 0)
    .runOnJS(true)
    .onStart(() => {
      preventNextClick();
      onOpen();
    });

  return (
    <GestureDetector
      gesture={opensByTap ? tap : Gesture.Exclusive(longPress, tap)}
      touchAction="manipulation"
    >
      <View ref={ref} collapsable={false} style={[styles.trigger, style]} {...getPressProps(props)}>
        {children}
      </View>
    </GestureDetector>
  );
}
