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
import { usePressPartyChatInvitationItem } from "@/components/partyChat/usePartyReportMenu";
import { Bone } from "@/components/story/CardSkeletons";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { isUsingKeyboard } from "@/platform/isUsingKeyboard";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

/** Of the open parties' section, in points. */
export const PARTY_CHAT_NOW_SECTION_HEIGHT = 514;
/** Three entries, and a fourth that peeks in. */
export const PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT = 380;
const PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT = 124;

type Props = {
  partyChat: PartyChatInfo;
  /** Off for entries that stand outside the window. */
  isReachable: boolean;
  /** The column waits while a keyboard is on an entry. */
  onHold: (isHeld: boolean) => void;
};

const PartyChatNowSectionItemStyles = StyleSheet.create({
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

const PartyChatNowSectionItem = memo(function PartyChatNowSectionItem({
  partyChat,
  isReachable,
  onHold,
}: Props) {
  const onPress = usePressPartyChatInvitationItem(partyChat, "party_chat_home");
  const { story, title, manager } = partyChat;
  return (
    <Pressable
      accessibilityRole="link"
      tabIndex={isReachable ? 0 : -1}
      onFocus={() => onHold(isUsingKeyboard())}
      onBlur={() => onHold(false)}
      onPress={onPress}
      style={PartyChatNowSectionItemStyles.entry}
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
      <View style={PartyChatNowSectionItemStyles.texts}>
        <HStack alignItems="center" gap={4} mb={6}>
          <Typo size="xs" fontColor="lineGray1" numberOfLines={1} style={PartyChatNowSectionItemStyles.name}>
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

const STAY_MS = 1500;
const GLIDE = { duration: 500, easing: Easing.out(Easing.cubic) };
/** Fewer fit into the window. */
const LEAST = 4;

/** Moves a column of entries up by one after the other, for ever, while somebody can see it. */
function usePartyChatNowSectionAnimation(count: number) {
  const isFocused = useIsScreenFocused();
  const isAppActive = useSyncExternalStore(focusManager.subscribe, () => focusManager.isFocused());
  const [isHeld, setHeld] = useState(false);
  const [step, setStep] = useState(0);
  /** In entries. */
  const offset = useSharedValue(0);

  // Each return begins at the top.
  const isShown = isFocused && isAppActive;
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown !== wasShown) {
    setWasShown(isShown);
    if (isShown) {
      setStep(0);
      // An entry that was pressed keeps the focus.
      setHeld(false);
    }
  }
  useEffect(() => {
    offset.set(step === 0 ? 0 : withTiming(step, GLIDE));
  }, [step, offset]);

  const isStill = useReduceMotion();
  const isRunning = isShown && !isStill && !isHeld && count >= LEAST;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setStep((last) => last + 1), STAY_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  return { offset, first: count && step % count, setHeld };
}

/** So many stand in the window whole. */
const WHOLE = 3;

const PartyChatNowSectionListStyles = StyleSheet.create({
  window: { height: PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT, overflow: "hidden" },
  entry: { position: "absolute", top: 0, left: 0, right: 0, height: PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT },
});

type EntryProps = {
  index: number;
  count: number;
  offset: SharedValue<number>;
  isInWindow: boolean;
  children: ReactNode;
};

/** Whoever has left at the top stands at the end again. */
function Entry({ index, count, offset, isInWindow, children }: EntryProps) {
  const style = useAnimatedStyle(() => {
    const place = ((((index - offset.get() + 1) % count) + count) % count) - 1;
    return { transform: [{ translateY: place * PARTY_CHAT_NOW_SECTION_LIST_ITEM_HEIGHT }] };
  });
  return (
    <Animated.View aria-hidden={!isInWindow} style={[PartyChatNowSectionListStyles.entry, style]}>
      {children}
    </Animated.View>
  );
}

export function PartyChatNowSectionList({ partyChats }: { partyChats: PartyChatInfo[] }) {
  const count = partyChats.length;
  const { offset, first, setHeld } = usePartyChatNowSectionAnimation(count);
  return (
    <View
      style={PartyChatNowSectionListStyles.window}
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
    >
      {partyChats.map((partyChat, index) => {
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

const ROWS = 4;

const PartyChatNowSectionListSkeletonStyles = StyleSheet.create({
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
  <View aria-hidden style={PartyChatNowSectionListSkeletonStyles.list}>
    {range(ROWS).map((row) => (
      <View key={row} style={PartyChatNowSectionListSkeletonStyles.row}>
        <Bone width={73} height={108} radius={8} />
        <View style={PartyChatNowSectionListSkeletonStyles.texts}>
          <View style={PartyChatNowSectionListSkeletonStyles.top}>
            <Bone width={100} height={12} radius={4} />
            <Bone width={37} height={12} radius={4} />
          </View>
          <Bone width="100%" height={16} radius={4} />
          <View style={PartyChatNowSectionListSkeletonStyles.host}>
            <Bone width={100} height={12} radius={4} />
          </View>
        </View>
      </View>
    ))}
  </View>
);
