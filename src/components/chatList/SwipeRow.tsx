import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Pressable } from "@/components/common/design/Pressable";
import { swallowClick } from "@/components/common/layers/anchor/swallowClick";
import {
  ContextMenu,
  type ContextMenuAction,
  type ContextMenuHandle,
  getAccessibilityActions,
} from "@/components/common/menus/ContextMenu";
import { MenuButton } from "@/components/common/menus/MenuButton";
import { openRow, useOpenRowStore } from "./openRow";
import { getPanelWidth, type SwipeAction, SwipePanel } from "./SwipePanel";

/** Before it, the list may scroll. */
const START_DISTANCE = 40;
/** A row that is let go flies on for so many seconds. */
const TOSS = 0.1;
/** A longer press is on its way to the menu. */
const LONGEST_TAP_MS = 300;
const NONE: [] = [];
const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  /** What stands at the row's end makes room for the button. */
  narrow: { paddingRight: 36 },
});

type Props = {
  /** What screen readers say of the row. */
  label: string;
  /** Of its menu: the shorter. */
  name?: string;
  /** Appear at the left when the row is pulled to the right. */
  left?: SwipeAction[];
  right?: SwipeAction[];
  /** All that can be done with the row; the swipe's actions when absent. */
  menu?: ContextMenuAction[];
  onMenuOpen?: () => void;
  /** Without it the row is no button, but holds what can be pressed. */
  onPress?: () => void;
  children: ReactNode;
};

/**
 * A row of a list with a panel of actions at either side. A long press, the mouse's second button, the keyboard's
 * menu key and, in browsers, a button offer them as a menu. The list closes the row by `onScroll={openRow.close}`.
 */
export function SwipeRow({
  label,
  name = label,
  left = NONE,
  right = NONE,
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

  const moveTo = (place: number) =>
    offset.set(
      withTiming(place, { duration: 200 }, (isDone) => {
        if (isDone && place === 0) scheduleOnRN(setPulled, false);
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
    swallowClick();
    openRow.set(row);
    setPulled(true);
  };
  const release = (place: number) => {
    if (place > leftWidth / 2) moveTo(leftWidth);
    else if (place < -rightWidth / 2) moveTo(-rightWidth);
    else {
      moveTo(0);
      openRow.forget(row);
    }
  };
  const pan = Gesture.Pan()
    .enabled(leftWidth + rightWidth > 0)
    .activeOffsetX([-START_DISTANCE, START_DISTANCE])
    .failOffsetY([-10, 10])
    .onStart(() => {
      start.set(offset.get());
      scheduleOnRN(begin);
    })
    .onUpdate(({ translationX }) => {
      offset.set(Math.min(leftWidth, Math.max(-rightWidth, start.get() + translationX)));
    })
    .onEnd(({ velocityX }) => {
      scheduleOnRN(release, offset.get() + velocityX * TOSS);
    });
  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const choose = (action: SwipeAction) => {
    openRow.close();
    action.onPress();
  };
  const content = <View style={hasButton && styles.narrow}>{children}</View>;
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.frame}>
        {isPulled && <SwipePanel side="left" actions={left} offset={offset} onPress={choose} />}
        {isPulled && <SwipePanel side="right" actions={right} offset={offset} onPress={choose} />}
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
                delayLongPress={LONGEST_TAP_MS}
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
