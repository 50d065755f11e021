/*
 * Shows open parties in a window of fixed height that moves up by one item at a time, in an
 * endless loop. A step counter in React state drives everything: an effect animates a shared
 * offset towards it, and the items compute their places from that offset on the UI side. The same
 * counter, taken modulo the number of items, tells which three can be reached by keyboard and
 * screen reader. Movement stops while the screen or app is out of sight, under reduced motion, on
 * hover and on keyboard focus.
 */
import { focusManager } from "@tanstack/react-query";
import { range } from "es-toolkit/math/range";
import Crown from "lucide-react-native/icons/crown";
import { memo, type ReactNode, useEffect, useState, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { useReduceMotion } from "@/components/common/hooks/useReduceMotion";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MemberCountField, PartyChatItemThumbnail } from "@/components/partyChat/PartyInfo";
import { usePressPartyChatInvitationItem } from "@/components/partyChat/partyChatActions";
import { Bone } from "@/components/story/CardSkeletons";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { isUsingKeyboard } from "@/platform/isUsingKeyboard";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** Height of the whole section. */
export const PARTY_CHAT_NOW_SECTION_HEIGHT = 514;
/** Three items and the beginning of a fourth. */
export const PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT = 380;
/**
 * A thumbnail of 108 plus a padding of 8 above and below. Three items take 372 of the window's
 * 380. The loop multiplies by this height, so items and skeleton rows must keep to it.
 */
const PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT = 124;

type Props = {
  partyChat: PartyChatInfo;
  /** False for items outside the visible area. */
  isReachable: boolean;
  /** Pauses the animation while an item has the keyboard focus. */
  setPaused: (isPaused: boolean) => void;
};

const itemStyles = StyleSheet.create({
  entry: {
    height: PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT,
    paddingVertical: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
  },
  texts: { flex: 1 },
  name: { flex: 1 },
});

/**
 * The list renders again on every step. Thanks to memo, an item whose party is unchanged skips
 * that unless its reachability flips, which happens to two items per step: the one leaving and the
 * one coming in. This relies on setPaused being a stable state setter. Focus pauses the loop just
 * for keyboard users, since a press can focus an item too.
 */
const PartyChatNowSectionItem = memo(function PartyChatNowSectionItem({
  partyChat,
  isReachable,
  setPaused,
}: Props) {
  const onPress = usePressPartyChatInvitationItem(partyChat, "party_chat_home");
  const { story, title, manager } = partyChat;
  return (
    <Pressable
      accessibilityRole="link"
      tabIndex={isReachable ? 0 : -1}
      onFocus={() => setPaused(isUsingKeyboard())}
      onBlur={() => setPaused(false)}
      onPress={onPress}
      style={itemStyles.entry}
    >
      <PartyChatItemThumbnail
        profileImage={story.profileImage}
        portraitImage={story.portraitImage}
        isOriginal={story.original.isOriginal}
        width={73}
        height={108}
        borderRadius={8}
        tavioOriginalPositionOffset={-1}
      />
      <View style={itemStyles.texts}>
        <HStack alignItems="center" gap={4} mb={6}>
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1} style={itemStyles.name}>
            {story.name}
          </Typo>
          <MemberCountField {...partyChat} />
        </HStack>
        <Typo weight="medium" numberOfLines={1}>
          {title}
        </Typo>
        <HStack alignItems="center" gap={2} mt={4}>
          <ThemedIcon color="brand" width={12}>
            <Crown />
          </ThemedIcon>
          <Typo size="xs" weight="medium" fontColor="lineGray2" numberOfLines={1}>
            {manager.nickname}
          </Typo>
        </HStack>
      </View>
    </Pressable>
  );
});

/**
 * Must stay longer than the slide's duration, so that a slide ends before the next begins: 500 ms
 * of movement, then about a second at rest.
 */
const STEP_MS = 1500;
const SCROLL_TIMING = { duration: 500, easing: Easing.out(Easing.cubic) };
/** Fewer items fit without scrolling. */
const MIN_SCROLLING_ITEMS = 4;

/** Scrolls through the items in a loop while the screen is visible. */
function usePartyChatNowSectionAnimation(count: number) {
  const isFocused = useIsScreenFocused();
  // Subscribes to the query library's focus state, so the component renders again when the app
  // goes to the background or returns.
  const isAppActive = useSyncExternalStore(focusManager.subscribe, () => focusManager.isFocused());
  const [isPaused, setIsPaused] = useState(false);
  const [step, setStep] = useState(0);
  /** In items. */
  const offset = useSharedValue(0);

  // Restart at the top when the screen becomes visible again.
  const isShown = isFocused && isAppActive;
  const [wasShown, setWasShown] = useState(isShown);
  // State is set during rendering, so React repeats the render at once, before the old position is
  // painted. Storing the new value first makes the comparison fail on the repeat and prevents an
  // endless loop.
  if (isShown !== wasShown) {
    setWasShown(isShown);
    if (isShown) {
      setStep(0);
      // A pressed item keeps the focus, which would pause the animation.
      setIsPaused(false);
    }
  }
  useEffect(() => {
    // Step 0 means a restart, so the offset jumps there; animating would wind back through all the
    // items passed so far. Steps above 0 slide.
    offset.set(step === 0 ? 0 : withTiming(step, SCROLL_TIMING));
  }, [step, offset]);

  const hasReducedMotion = useReduceMotion();
  // Pausing stops the timer but keeps the step, so the loop goes on from where it stood.
  const isRunning = isShown && !hasReducedMotion && !isPaused && count >= MIN_SCROLLING_ITEMS;
  useEffect(() => {
    if (!isRunning) return;
    // The step grows without wrapping. With 5 items, going from 4 to 5 slides on by one item,
    // while wrapping to 0 would end the loop with a jump. The updater form keeps the step out of
    // the dependencies, so the timer isn't rebuilt on each tick.
    const timer = setInterval(() => setStep((last) => last + 1), STEP_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  // Index of the item at the top: step 7 of 5 items gives 2. An empty list yields 0, where the
  // modulo alone would give NaN.
  return { offset, first: count && step % count, setIsPaused };
}

/** Number of completely visible items. */
const VISIBLE_ITEMS = 3;

/**
 * Entries are absolute and share the same top, so their translation alone decides where they
 * appear. The window clips those above and below.
 */
const styles = StyleSheet.create({
  window: { height: PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT, overflow: "hidden" },
  entry: { position: "absolute", top: 0, left: 0, right: 0, height: PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT },
});

/**
 * The index is the item's place in the data and doesn't change as the loop moves; the offset does
 * all the moving.
 */
type LoopItemProps = {
  index: number;
  count: number;
  offset: SharedValue<number>;
  isVisible: boolean;
  children: ReactNode;
};

/** Items that leave at the top return at the end. */
function LoopItem({ index, count, offset, isVisible, children }: LoopItemProps) {
  const style = useAnimatedStyle(() => {
    // Gives a slot from -1, just above the window, up to but not including count - 1. With 5 items
    // and offset 0.5, item 0 is at -0.5, half out at the top; at 1 it reaches -1, and at 1.5 it is
    // at 3.5, below the window. The jump between the ends thus happens out of sight. Adding count
    // before the second modulo is needed because % keeps the minus sign in JavaScript, and the
    // offset soon exceeds the index.
    const position = ((((index - offset.get() + 1) % count) + count) % count) - 1;
    return { transform: [{ translateY: position * PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT }] };
  });
  return (
    <Animated.View aria-hidden={!isVisible} style={[styles.entry, style]}>
      {children}
    </Animated.View>
  );
}

export function PartyChatNowSectionList({ partyChats }: { partyChats: PartyChatInfo[] }) {
  const count = partyChats.length;
  const { offset, first, setIsPaused } = usePartyChatNowSectionAnimation(count);
  return (
    <View
      style={styles.window}
      onPointerEnter={() => setIsPaused(true)}
      onPointerLeave={() => setIsPaused(false)}
    >
      {partyChats.map((partyChat, index) => {
        // Distance from the top item, wrapped around the end. With 5 items and item 4 on top,
        // items 4, 0 and 1 get 0, 1 and 2 and are visible, while 2 and 3 are not. It follows the
        // step and not the animated offset, so it changes as a slide starts.
        const isVisible = (index - first + count) % count < VISIBLE_ITEMS;
        // With three items and a count of 3, the last would land in slot (2 + 1) % 3 - 1 = -1,
        // hidden above the window. A count of 4 puts it in slot 2.
        return (
          <LoopItem
            key={partyChat._id}
            index={index}
            // A short list doesn't move and starts at the top.
            count={Math.max(count, VISIBLE_ITEMS + 1)}
            offset={offset}
            isVisible={isVisible}
          >
            <PartyChatNowSectionItem partyChat={partyChat} isReachable={isVisible} setPaused={setIsPaused} />
          </LoopItem>
        );
      })}
    </View>
  );
}

/**
 * Four rows of 124 make 496, more than the window's 380, so the fourth is clipped as in the real
 * list.
 */
const SKELETON_ROWS = 4;

/**
 * Rows repeat the height, padding and gap of the real items, so nothing shifts when the parties
 * arrive.
 */
const skeletonStyles = StyleSheet.create({
  list: { height: PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT, overflow: "hidden" },
  row: {
    height: PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT,
    paddingVertical: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
  },
  texts: { flex: 1, height: 60 },
  top: { flexDirection: "row", justifyContent: "space-between", marginBottom: 6 },
  host: { marginTop: 4 },
});

export const PartyChatNowSectionListSkeleton = () => (
  <View aria-hidden style={skeletonStyles.list}>
    {range(SKELETON_ROWS).map((row) => (
      <View key={row} style={skeletonStyles.row}>
        <Bone width={73} height={108} radius={8} />
        <View style={skeletonStyles.texts}>
          <View style={skeletonStyles.top}>
            <Bone width={100} height={12} radius={4} />
            <Bone width={37} height={12} radius={4} />
          </View>
          <Bone width="100%" height={16} radius={4} />
          <View style={skeletonStyles.host}>
            <Bone width={100} height={12} radius={4} />
          </View>
        </View>
      </View>
    ))}
  </View>
);
