/*
 * Tracks which entry of a group is shown and loads further ones on demand. A step moves at once if
 * its entry is loaded; otherwise it starts a load, parks the target in `pending`, and the effect
 * finishes the move when the data is there.
 */
import { useEffect, useState } from "react";
import type { StoryAddon, StorySeriesAddonGroup } from "@/features/series/records";
import { useInfiniteStorySeriesAddonGroupItems } from "./useInfiniteStorySeriesAddonGroupItems";

type Options = { seriesId: string; categoryName: string; group: StorySeriesAddonGroup };

/** The entries of a group, one a story, in a ring. They are read from both ends, and not before somebody turns it. */
export function useGroupEntries({ seriesId, categoryName, group }: Options) {
  const { groupKey, storyCount, representativeStoryAddon } = group;
  const [position, setPosition] = useState(0);
  const [pending, setPending] = useState<number>();
  const [isAscendingOn, setAscendingOn] = useState(false);
  const [isDescendingOn, setDescendingOn] = useState(false);

  const key = { seriesId, categoryName, groupKey };
  const ascending = useInfiniteStorySeriesAddonGroupItems({ ...key, enabled: isAscendingOn });
  const descending = useInfiniteStorySeriesAddonGroupItems({
    ...key,
    sort: "default.desc",
    enabled: isDescendingOn,
  });
  const fromStart = ascending.data?.pages.flatMap(({ items }) => items) ?? [];
  const fromEnd = descending.data?.pages.flatMap(({ items }) => items) ?? [];
  const isFetching = ascending.isFetching || descending.isFetching;

  // Places count from the start, and the descending list is mirrored onto them: with 5 stories,
  // place 4 is `fromEnd[0]` and place 3 is `fromEnd[1]`. The representative fills place 0 until a
  // list covers it.
  const getCardAt = (place: number): StoryAddon | undefined =>
    fromStart[place] ??
    fromEnd[storyCount - 1 - place] ??
    (place === 0 ? representativeStoryAddon : undefined);

  const isReached = pending !== undefined && getCardAt(pending) !== undefined;
  useEffect(() => {
    if (pending === undefined || (!isReached && isFetching)) return;
    // A page that failed leaves the reader where they are; the next press asks again.
    if (isReached) setPosition(pending);
    setPending(undefined);
  }, [pending, isReached, isFetching]);

  // Starts at most one request and tells whether it did; false means that this list has no more
  // pages.
  function loadMore(list: typeof ascending, isOn: boolean, turnOn: (isOn: boolean) => void): boolean {
    if (!isOn) turnOn(true);
    else if (!list.data) void list.refetch();
    else if (list.hasNextPage) void list.fetchNextPage();
    else return false;
    return true;
  }

  function step(direction: 1 | -1) {
    if (storyCount <= 1 || isFetching || pending !== undefined) return;
    // Adding `storyCount` keeps the remainder from going negative: from 0 back in a ring of 5 is
    // (0 - 1 + 5) % 5 = 4.
    const target = (position + direction + storyCount) % storyCount;
    if (getCardAt(target)) return setPosition(target);
    const loads = [
      () => loadMore(ascending, isAscendingOn, setAscendingOn),
      () => loadMore(descending, isDescendingOn, setDescendingOn),
    ];
    // Going back tries the end of the ring first. `some` stops at the first list that starts a
    // load, so the other is asked only when that one is used up.
    if (direction < 0) loads.reverse();
    if (loads.some((load) => load())) setPending(target);
  }

  return { entry: getCardAt(position) ?? representativeStoryAddon, step };
}
