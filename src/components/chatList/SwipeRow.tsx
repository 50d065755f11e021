import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Pressable } from "@/components/common/design/Pressable";
import {
  ContextMenu,
  type ContextMenuAction,
  type ContextMenuHandle,
  getAccessibilityActions,
} from "@/components/common/menus/ContextMenu";
import { MenuButton } from "@/components/common/menus/MenuButton";
import { preventNextClick } from "@/platform/mouse";
import { openRow, useOpenRowStore } from "./openRow";
import { getPanelWidth, type SwipeAction, SwipePanel } from "./SwipePanel";

/** Horizontal distance before the swipe starts, which leaves room for scrolling. */
const SWIPE_THRESHOLD = 40;
/** Time in seconds by which the velocity moves the row after release. */
const RELEASE_TIME = 0.1;
/** Longer presses open the menu. */
const MAX_TAP_MS = 300;
const NO_ACTIONS: [] = [];
const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  /** Makes room for the menu button. */
  narrow: { paddingRight: 36 },
});

type Props = {
  /** Accessibility label of the row. */
  label: string;
  /** Shorter label for the menu button. */
  name?: string;
  /** Shown when the row is swiped to the right. */
  left?: SwipeAction[];
  right?: SwipeAction[];
  /** Defaults to the swipe actions. */
  menu?: ContextMenuAction[];
  onMenuOpen?: () => void;
  /** Without it the row isn't pressable itself. */
  onPress?: () => void;
  children: ReactNode;
};

/**
 * List row with swipe actions on both sides. A long press, right click or menu key opens them as a menu. Lists
 * close open rows with `onScroll={openRow.close}`.
 */
export function SwipeRow({
  label,
  name = label,
  left = NO_ACTIONS,
  right = NO_ACTIONS,
  menu = [...left, ...right],
  onMenuOpen,
  onPress,
  children,
}: Props) {
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  const menuRef = useRef<ContextMenuHandle>(null);
  const [isPulled, setPulled] = useState(false);
  const [hasButton, setHasButton] = useState(false);
  const leftWidth = getPanelWidth(left);
  const rightWidth = getPanelWidth(right);

  const moveTo = (position: number) =>
    offset.set(
      withTiming(position, { duration: 200 }, (isDone) => {
        if (isDone && position === 0) scheduleOnRN(setPulled, false);
      }),
    );
  const [row] = useState(() => ({ close: () => moveTo(0) }));
  const isOpen = useOpenRowStore((state) => state.row === row);
  const isOtherOpen = useOpenRowStore((state) => state.row !== undefined && state.row !== row);
  useEffect(() => () => openRow.forget(row), [row]);

  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isOpen) return navigation?.addListener("blur", openRow.close);
  }, [isOpen, navigation]);

  const begin = () => {
    preventNextClick();
    openRow.set(row);
    setPulled(true);
  };
  const release = (position: number) => {
    if (position > leftWidth / 2) moveTo(leftWidth);
    else if (position < -rightWidth / 2) moveTo(-rightWidth);
    else {
      moveTo(0);
      openRow.forget(row);
    }
  };
  const pan = Gesture.Pan()
    .enabled(leftWidth + rightWidth > 0)
    .activeOffsetX([-SWIPE_THRESHOLD, SWIPE_THRESHOLD])
    .failOffsetY([-10, 10])
    .onStart(() => {
      start.set(offset.get());
      scheduleOnRN(begin);
    })
    .onUpdate(({ translationX }) => {
      offset.set(Math.min(leftWidth, Math.max(-rightWidth, start.get() + translationX)));
    })
    .onEnd(({ velocityX }) => {
      scheduleOnRN(release, offset.get() + velocityX * RELEASE_TIME);
    });
  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const runAction = (action: SwipeAction) => {
    openRow.close();
    action.onPress();
  };
  const content = <View style={hasButton && styles.narrow}>{children}</View>;
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.frame}>
        {isPulled && <SwipePanel side="left" actions={left} offset={offset} onPress={runAction} />}
        {isPulled && <SwipePanel side="right" actions={right} offset={offset} onPress={runAction} />}
        <Animated.View style={rowStyle}>
          <ContextMenu
            ref={menuRef}
            actions={menu}
            disabled={isOtherOpen}
            onVisibilityChange={(isVisible) => isVisible && onMenuOpen?.()}
          >
            {onPress ? (
              <Pressable
                role="button"
                bg="background"
                accessibilityLabel={label}
                onPress={() => openRow.close() || onPress()}
                onLongPress={() => {}}
                delayLongPress={MAX_TAP_MS}
                {...getAccessibilityActions(menu)}
              >
                {content}
              </Pressable>
            ) : (
              content
            )}
          </ContextMenu>
          {menu.length > 0 && (
            <MenuButton
              label={`더 보기, ${name}`}
              onOpen={(point) => openRow.close() || menuRef.current?.open(point)}
              onShownChange={setHasButton}
            />
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
