/*
 * Shows one worldview entry at a time and lets the user step through the versions that a group's
 * stories give of it. The card starts with the representative entry that comes with the group, so
 * it needs no request until an arrow is pressed. A step either moves at once to a loaded entry or
 * starts a request and remembers the target, and an effect completes the move when the entry
 * arrives. Two queries with opposite sorts fill the circle from its start and its end, which makes
 * going back from the first entry as quick as going forward.
 */
import { useInfiniteQuery } from "@tanstack/react-query";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { storySeriesInfiniteQueries } from "@/features/series/queries";
import type { ContentSortKey, StoryAddon, StorySeriesAddonGroup } from "@/features/series/records";

type GroupItemsOptions = {
  seriesId: string;
  categoryName: string;
  groupKey: string;
  sort?: ContentSortKey;
  enabled?: boolean;
};

/**
 * Off unless the caller enables it. Even then, an empty series ID, category or group key keeps the
 * query from running.
 */
const useInfiniteStorySeriesAddonGroupItems = ({
  sort = "default.asc",
  enabled = false,
  ...group
}: GroupItemsOptions) =>
  useInfiniteQuery({
    ...storySeriesInfiniteQueries.getStorySeriesAddonGroupItems({ ...group, sort }),
    enabled: enabled && Object.values(group).every(Boolean),
  });

type GroupEntriesOptions = { seriesId: string; categoryName: string; group: StorySeriesAddonGroup };

/** Steps through a group's entries in a circle. Loads them from both ends, on the first step. */
function useGroupEntries({ seriesId, categoryName, group }: GroupEntriesOptions) {
  const { groupKey, storyCount, representativeStoryAddon } = group;
  // Index in ascending order, from 0 to storyCount - 1.
  const [position, setPosition] = useState(0);
  // Target of a step that is waiting for its entry. While it is set, step ignores further presses.
  const [pending, setPending] = useState<number>();
  const [loadsAscending, setLoadsAscending] = useState(false);
  const [loadsDescending, setLoadsDescending] = useState(false);

  const key = { seriesId, categoryName, groupKey };
  const ascending = useInfiniteStorySeriesAddonGroupItems({ ...key, enabled: loadsAscending });
  const descending = useInfiniteStorySeriesAddonGroupItems({
    ...key,
    sort: "default.desc",
    enabled: loadsDescending,
  });
  const fromStart = ascending.data?.pages.flatMap(({ items }) => items) ?? [];
  const fromEnd = descending.data?.pages.flatMap(({ items }) => items) ?? [];
  const isFetching = ascending.isFetching || descending.isFetching;

  // Looks from both ends. With a storyCount of 10, index 9 is fromEnd[0] and index 7 is
  // fromEnd[2], so the last entries are found without loading those before them. The
  // representative entry stands in for index 0 until the ascending list has loaded.
  const getEntryAt = (index: number): StoryAddon | undefined =>
    fromStart[index] ??
    fromEnd[storyCount - 1 - index] ??
    (index === 0 ? representativeStoryAddon : undefined);

  const isLoaded = pending !== undefined && getEntryAt(pending) !== undefined;
  // Completes a pending step. It waits while the entry is absent and a request is running; after
  // that it moves if the entry has come, and clears pending in either case so that the arrows work
  // again.
  useEffect(() => {
    if (pending === undefined || (!isLoaded && isFetching)) return;
    // After an error the position stays. The next press retries.
    if (isLoaded) setPosition(pending);
    setPending(undefined);
  }, [pending, isLoaded, isFetching]);

  // Starts whatever request this list needs next and tells whether it started one. The first call
  // enables the query, a call without data repeats a load that failed, and later calls fetch the
  // next page. False means that the list has no more pages.
  function loadMore(
    list: typeof ascending,
    isEnabled: boolean,
    enable: (isEnabled: boolean) => void,
  ): boolean {
    if (!isEnabled) enable(true);
    else if (!list.data) void list.refetch();
    else if (list.hasNextPage) void list.fetchNextPage();
    else return false;
    return true;
  }

  function step(direction: 1 | -1) {
    if (storyCount <= 1 || isFetching || pending !== undefined) return;
    // Adding storyCount keeps the remainder from going negative. With 5 stories, back from 0 gives
    // (0 - 1 + 5) % 5 = 4, and forward from 4 gives 10 % 5 = 0.
    const target = (position + direction + storyCount) % storyCount;
    if (getEntryAt(target)) return setPosition(target);
    const loads = [
      () => loadMore(ascending, loadsAscending, setLoadsAscending),
      () => loadMore(descending, loadsDescending, setLoadsDescending),
    ];
    // Going back tries the descending list first, because its first page holds the last entries.
    // The other list is a fallback for when the first has no more pages: some() stops at the first
    // load that starts, so one press starts at most one request.
    if (direction < 0) loads.reverse();
    if (loads.some((load) => load())) setPending(target);
  }

  return { entry: getEntryAt(position) ?? representativeStoryAddon, step };
}

type Props = { seriesId: string; categoryName: string; group: StorySeriesAddonGroup };

const ARROWS = {
  back: { label: "이전 작품의 설정", Icon: ChevronLeft },
  forward: { label: "다음 작품의 설정", Icon: ChevronRight },
};

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 12 },
  arrows: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 6 },
  gap: { width: 16, height: 16 },
  name: { flexShrink: 1 },
});

function Arrow({ kind, onPress }: { kind: keyof typeof ARROWS; onPress?: () => void }) {
  const { label, Icon } = ARROWS[kind];
  // Takes the same 16 points as the icon, so the story name keeps its place in a group with a
  // single story.
  if (!onPress) return <View style={styles.gap} />;
  return (
    <ThemedIcon.Pressable
      role="button"
      aria-label={label}
      width={16}
      color="lineGray2"
      hitSlop={hitSlop.small}
      onPress={onPress}
    >
      <Icon />
    </ThemedIcon.Pressable>
  );
}

/** A worldview entry, as described by each story. */
export function WorldviewGroupCard(props: Props) {
  const { colors } = useColors();
  const { entry, step } = useGroupEntries(props);
  const hasOthers = props.group.storyCount > 1;
  return (
    <View style={[styles.card, { borderColor: colors.border }]}>
      <Typo weight="semibold">{entry.name}</Typo>
      <Typo>{entry.description}</Typo>
      <View style={styles.arrows}>
        <Arrow kind="back" onPress={hasOthers ? () => step(-1) : undefined} />
        <Typo size="xs" weight="medium" numberOfLines={1} style={styles.name}>
          {entry.storyName}
        </Typo>
        <Arrow kind="forward" onPress={hasOthers ? () => step(1) : undefined} />
      </View>
    </View>
  );
}
