/*
 * Stacks the parties in a window of fixed height and lets them move upwards in a ring. The
 * animation hook supplies a shared offset that moves the rows, and the index of the first visible
 * row, which decides who can be reached. Hovering over the window and keyboard focus in a row both
 * go through setHeld, which pauses the steps.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { PartyChatNowSectionItem } from "./PartyChatNowSectionItem";
import {
  PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT as ITEM_HEIGHT,
  PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT as LIST_HEIGHT,
} from "./sizes";
import { usePartyChatNowSectionAnimation } from "./usePartyChatNowSectionAnimation";

/** So many stand in the window whole. */
const WHOLE = 3;

const styles = StyleSheet.create({
  window: { height: LIST_HEIGHT, overflow: "hidden" },
  entry: { position: "absolute", top: 0, left: 0, right: 0, height: ITEM_HEIGHT },
});

type EntryProps = {
  index: number;
  /**
   * At least 4, even for fewer parties. With 3 the last one, index 2, would land at (3 % 3) - 1 =
   * -1, above the window.
   */
  count: number;
  offset: SharedValue<number>;
  isInWindow: boolean;
  children: ReactNode;
};

/** Whoever has left at the top stands at the end again. */
function Entry({ index, count, offset, isInWindow, children }: EntryProps) {
  const style = useAnimatedStyle(() => {
    // Places run from -1 up to just below count - 1. With count 5, entry 0 is at -1 when offset is
    // 1, just out at the top. At 1.5 the sum is -0.5, which wraps to 4.5 and gives 3.5, or 434
    // points, below the 380 point window. The second remainder is needed because % keeps the minus
    // sign.
    const place = ((((index - offset.get() + 1) % count) + count) % count) - 1;
    return { transform: [{ translateY: place * ITEM_HEIGHT }] };
  });
  return (
    <Animated.View aria-hidden={!isInWindow} style={[styles.entry, style]}>
      {children}
    </Animated.View>
  );
}

export function PartyChatNowSectionList({ partyChats }: { partyChats: PartyChatInfo[] }) {
  const count = partyChats.length;
  const { offset, first, setHeld } = usePartyChatNowSectionAnimation(count);
  return (
    <View style={styles.window} onPointerEnter={() => setHeld(true)} onPointerLeave={() => setHeld(false)}>
      {partyChats.map((partyChat, index) => {
        // Adding count keeps the difference from going negative. With 5 parties and first at 4,
        // the indexes 4, 0 and 1 give 0, 1 and 2 and are in; index 2 gives 3 and is out.
        const isInWindow = (index - first + count) % count < WHOLE;
        return (
          <Entry
            key={partyChat._id}
            index={index}
            // A short column stands still, its first entry at the top.
            count={Math.max(count, WHOLE + 1)}
            offset={offset}
            isInWindow={isInWindow}
          >
            <PartyChatNowSectionItem partyChat={partyChat} isReachable={isInWindow} onHold={setHeld} />
          </Entry>
        );
      })}
    </View>
  );
}
