import { useEffect, useEffectEvent, useRef } from "react";
import { type FlatList, StyleSheet, View } from "react-native";
import Animated, { type CSSTransitionProperties, LinearTransition } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { useEpisodeChatDelayedParameterLoading } from "@/features/storyChat/answerStream";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { useSnapshots } from "@/features/storyChat/snapshots";
import { Snapshot } from "./Snapshot";
import { StripEnd } from "./StripEnd";
import { FADE_WIDTH, STRIP_HEIGHT } from "./sizes";
import { TapArea } from "./TapArea";
import { toStatItem } from "./toStatItem";
import { Updates } from "./Updates";
import { useFirstSelection } from "./useFirstSelection";
import { useOpenStatDetails } from "./useOpenStatDetails";
import { useStatEvents } from "./useStatEvents";

type Props = { chatId: string; parameters: ChatStat[] };

const ROOM_BEFORE = 20;

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT },
  list: { height: STRIP_HEIGHT },
  content: { alignItems: "center", paddingLeft: 16, paddingRight: FADE_WIDTH },
  separator: { alignSelf: "center", width: 1, height: 14, marginHorizontal: 12 },
});

const fade: CSSTransitionProperties = { transitionProperty: "opacity", transitionDuration: 500 };

function Separator() {
  const { colors } = useColors();
  return (
    <Animated.View
      layout={LinearTransition.duration(200)}
      style={[styles.separator, { backgroundColor: colors.border }]}
    />
  );
}

/** Brings the first stat that has changed into view. */
function useScrollToChange(snapshots: ParameterSnapshot[] | null) {
  const list = useRef<FlatList<ParameterSnapshot>>(null);
  const scrollToChange = useEffectEvent(() => {
    const index = snapshots?.findIndex(({ diff }) => diff !== 0) ?? -1;
    if (index >= 0) list.current?.scrollToIndex({ animated: true, index, viewOffset: ROOM_BEFORE });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new selection counts
  useEffect(() => scrollToChange(), [snapshots]);
  return list;
}

/** The story's stats after one answer. Level changes are announced over them first. */
export function EpisodeChatParameters({ chatId, parameters }: Props) {
  const { colors } = useColors();
  const { snapshotsInfo, setSnapshotsInfo } = useSnapshots();
  const { snapshots, updates, animationEnabled } = snapshotsInfo;
  const isWorkedOut = useEpisodeChatSocketState().isEpilogueParameterLoading;
  const isLoading = useEpisodeChatDelayedParameterLoading() && isWorkedOut;
  const list = useScrollToChange(snapshots);
  const openDetails = useOpenStatDetails(parameters);
  const { logStatSeen } = useStatEvents();
  const isKnown = useFirstSelection(chatId, parameters);
  if (!isKnown) return null;

  const isFrozen = Boolean(updates?.length);
  const items = snapshots ?? parameters.map(toStatItem);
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
          // The list remembers an item as it was when it came into view.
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
