/*
 * Draws a scrollable strip of a story's stats that opens their details when tapped. The values
 * live in the shared `useSnapshots` store: the first selection fills it from the loaded messages,
 * and the strip renders what it finds there and scrolls to the first changed stat. While the store
 * holds level updates, the strip is faded out and the updates are drawn over it; their completion
 * sets them to null and brings the strip back. Nothing is drawn before the first selection is
 * done, so values left in the store do not flash up.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { type FlatList, Platform, StyleSheet, View, type ViewProps } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { type CSSTransitionProperties, LinearTransition } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { useWebPress } from "@/components/common/layers/anchor/useWebPress";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useEpisodeChatDelayedParameterLoading } from "@/features/storyChat/answerStream";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { useGetEpisodeChatMessageList } from "@/features/storyChat/messages";
import { useGetEpisodeChatParameters } from "@/features/storyChat/queries";
import { type ChatStat, EpisodeChatMessageRole, type ParameterSnapshot } from "@/features/storyChat/records";
import { useSnapshots } from "@/features/storyChat/snapshots";
import { FADE_WIDTH, Snapshot, STRIP_HEIGHT } from "./Snapshot";
import { toStatItem } from "./SnapshotDetail";
import { useOpenStatDetails, useStatEvents } from "./SnapshotDetailsBottomSheet";
import { Updates } from "./Updates";

/** Selects the stats of the newest answer at first. Returns true once they are known. */
function useInitialStats(chatId: string, parameters: ChatStat[]): boolean {
  // Descending order matters: `find` below takes the first match as the newest answer.
  const { data: messages = [], isPending } = useGetEpisodeChatMessageList(
    chatId,
    ChatMessageListSortOrder.DESC,
  );
  const [hasSelected, setHasSelected] = useState(false);

  // An effect event sees the latest messages and parameters without making the effect depend on
  // them. Selection therefore runs when messages first appear, and answers that arrive later do
  // not overwrite the store from here.
  const select = useEffectEvent(() => {
    // Answers without snapshots are passed over for an older one that has them. If none has any,
    // the store gets null and the strip falls back to the parameters' own values.
    const newest = messages.find(
      ({ role, parameterSnapshots }) =>
        role === EpisodeChatMessageRole.ASSISTANT && Boolean(parameterSnapshots?.length),
    );
    // `isMultiLevels` keeps the order of `parameters` and is true from two level names up: stats
    // with three names and with none give [true, false].
    useSnapshots.getState().setSnapshotsInfo({
      messageId: newest?._id ?? null,
      parentTurnId: newest?.parentTurnId ?? null,
      // Changes from before the room was opened are not shown.
      snapshots: newest?.parameterSnapshots?.map((snapshot) => ({ ...snapshot, diff: 0 })) ?? null,
      updates: null,
      isMultiLevels: parameters.map(({ levelNames = [] }) => levelNames.length > 1),
      animationEnabled: true,
    });
    setHasSelected(true);
  });

  const hasMessages = messages.length > 0;
  useEffect(() => {
    if (hasMessages) select();
  }, [hasMessages]);

  // With messages, the result waits for the effect, which runs only after a render. Without
  // messages nothing is selected, so it is enough that the query is no longer pending.
  return hasMessages ? hasSelected : !isPending;
}

type TapAreaProps = {
  onTap: () => void;
  style?: ComponentProps<typeof Animated.View>["style"];
  children: ReactNode;
};

const MAX_TAP_DISTANCE = 5;
const isWeb = Platform.OS === "web";

/** A button around a scrollable list: scrolling is no press. */
function TapArea({ onTap, style, children }: TapAreaProps) {
  const view = useRef<View>(null);
  // Presses on the web come through this hook, and the tap gesture below is switched off there, so
  // one press does not call `onTap` twice.
  useWebPress(view, { isOpen: false, opens: "dialog", onPress: onTap });
  const tap = Gesture.Tap()
    .enabled(!isWeb)
    .maxDistance(MAX_TAP_DISTANCE)
    .onEnd((_event, isDone) => {
      "worklet";
      // The handler runs as a worklet on the UI thread, so `onTap` has to be scheduled on the
      // React Native thread. `isDone` is false for a gesture that ended without success, such as
      // one that moved too far.
      if (isDone) scheduleOnRN(onTap);
    });
  // The gesture gives the view no role or action of its own, so assistive technology gets the
  // button role and calls `onTap` directly.
  const forScreenReaders: ViewProps = isWeb
    ? {}
    : {
        accessible: true,
        accessibilityRole: "button",
        accessibilityActions: [{ name: "activate" }],
        onAccessibilityAction: onTap,
      };
  // `pan-x` leaves sideways scrolling to the browser. `collapsable={false}` keeps a native view in
  // place for the gesture to attach to.
  return (
    <GestureDetector gesture={tap} touchAction="pan-x">
      <Animated.View ref={view} collapsable={false} style={style} {...forScreenReaders}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Six-digit hex is required, as two alpha digits are appended to it.
 */
const TONES = { light: "#F7F7F5", dark: "#141413" };
/**
 * The three stops fade over the first half and stay solid after it: with a width of 56, the first
 * 28 points are the fade and the rest is the backdrop of the arrow.
 */
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 }, locations: [0, 0.5, 1] };

/**
 * Without `pointerEvents: "none"`, this overlay would catch the taps and drags meant for the list
 * beneath it.
 */
const stripEndStyles = StyleSheet.create({
  end: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    width: FADE_WIDTH,
    alignItems: "flex-end",
    justifyContent: "center",
    paddingRight: 8,
    pointerEvents: "none",
  },
});

/** Fades out the end of the strip, with an arrow. */
function StripEnd() {
  // Alpha "00" on the same tone, as in "#F7F7F500", keeps the hue constant through the fade.
  const tone = TONES[useColors().isDark ? "dark" : "light"];
  return (
    <LinearGradient colors={[`${tone}00`, tone, tone]} {...HORIZONTAL} style={stripEndStyles.end}>
      <View>
        <ThemedIcon color="lineGray2" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </View>
    </LinearGradient>
  );
}

type Props = { chatId: string; parameters: ChatStat[] };

const SCROLL_MARGIN = 20;

/**
 * The right padding equals the overlay's width, so the last stat can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT },
  list: { height: STRIP_HEIGHT },
  content: { alignItems: "center", paddingLeft: 16, paddingRight: FADE_WIDTH },
  separator: { alignSelf: "center", width: 1, height: 14, marginHorizontal: 12 },
});

const fade: CSSTransitionProperties = { transitionProperty: "opacity", transitionDuration: 500 };

/**
 * The 200 ms layout transition lasts as long as the one on a stat's value box, so separators glide
 * along when a stat changes width.
 */
function Separator() {
  const { colors } = useColors();
  return (
    <Animated.View
      layout={LinearTransition.duration(200)}
      style={[styles.separator, { backgroundColor: colors.border }]}
    />
  );
}

/** Scrolls to the first stat that has changed. */
function useScrollToChange(snapshots: ParameterSnapshot[] | null) {
  const list = useRef<FlatList<ParameterSnapshot>>(null);
  // Diffs of [0, 0, 3] scroll to index 2, with the margin left before it. No list or no change
  // gives -1 and leaves the position alone.
  const scrollToChange = useEffectEvent(() => {
    const index = snapshots?.findIndex(({ diff }) => diff !== 0) ?? -1;
    if (index >= 0) list.current?.scrollToIndex({ animated: true, index, viewOffset: SCROLL_MARGIN });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new list of stats
  useEffect(() => scrollToChange(), [snapshots]);
  return list;
}

/** The story's stats. Level changes cover them for a moment. */
function EpisodeChatParameters({ chatId, parameters }: Props) {
  const { colors } = useColors();
  // The completion handler below reads the store again instead of using this render's value, since
  // the snapshots may have changed while the updates played.
  const { snapshotsInfo, setSnapshotsInfo } = useSnapshots();
  const { snapshots, updates, animationEnabled } = snapshotsInfo;
  const isCalculating = useEpisodeChatSocketState().isEpilogueParameterLoading;
  // Both flags are needed: the delayed one holds the skeleton back at first, and the socket's
  // removes it as soon as the calculation ends.
  const isLoading = useEpisodeChatDelayedParameterLoading() && isCalculating;
  const list = useScrollToChange(snapshots);
  const openDetails = useOpenStatDetails(parameters);
  const { logStatSeen } = useStatEvents();
  const isKnown = useInitialStats(chatId, parameters);
  // This return must stay below all hooks, whose order has to be the same on each render.
  if (!isKnown) return null;

  // An empty list of updates counts as none and does not hide the strip.
  const isFrozen = Boolean(updates?.length);
  const items = snapshots ?? parameters.map(toStatItem);
  // Index keys keep each stat mounted when its name changes with its level, so the change can be
  // animated. `extraData` makes the list redraw its rows when only these flags change. The empty
  // failure handler is needed because scrolling to a row that is not yet measured would otherwise
  // throw.
  return (
    <View style={[styles.strip, { backgroundColor: colors.accent }]}>
      <TapArea onTap={openDetails} style={[styles.list, fade, { opacity: isFrozen ? 0 : 1 }]}>
        <ImpressionFlatList
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.content}
          data={items}
          keyExtractor={(_snapshot, index) => String(index)}
          renderItem={({ item }) => (
            <Snapshot
              snapshot={item}
              isLoading={isLoading}
              freeze={isFrozen}
              animationEnabled={animationEnabled}
            />
          )}
          extraData={[isLoading, isFrozen, animationEnabled]}
          ItemSeparatorComponent={Separator}
          onScrollToIndexFailed={() => {}}
          trackingEnable={!isFrozen}
          // `item` may be outdated.
          onItemImpression={({ item, index }) => logStatSeen(items[index] ?? item, index, parameters)}
        />
      </TapArea>
      <StripEnd />
      {updates && isFrozen ? (
        <Updates
          updates={updates}
          onComplete={() => setSnapshotsInfo({ ...useSnapshots.getState().snapshotsInfo, updates: null })}
        />
      ) : null}
    </View>
  );
}

export function EpisodeChatParametersIfExist() {
  const { chatId, hasParameters } = useEpisodeChatDataState();
  const { data } = useGetEpisodeChatParameters(chatId, { enabled: hasParameters });
  // The flag is tested along with the data, so a disabled query that still holds data draws
  // nothing.
  if (!hasParameters || !Array.isArray(data?.stats) || data.stats.length === 0) return null;
  return <EpisodeChatParameters chatId={chatId} parameters={data.stats} />;
}
