/*
 * Keeps the chosen order of the stories and builds the paged query from it, together with the
 * target from useGuestQueryTarget. The sort handler opens an action sheet with one item for each
 * order; pressing one sets the state, which changes the query and with it the list.
 */
import { useState } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useStoryList } from "@/components/story/cards/VerticalCardList";
import { useGuestQueryTarget } from "@/features/home/targetPreference";
import { partyChatInfinityQuery } from "@/features/partyChat/queries";
import type { PartyChatCharacterSortType } from "@/features/partyChat/records";
import { withScreenKey } from "@/services/query/pagedQueries";

const mostTalked: PartyChatCharacterSortType = {
  name: "대화 많은 순",
  value: "partyChatMessageCount.desc",
};

/** The first one is the default. */
const partyChatCharacterSortTypes: [PartyChatCharacterSortType, ...PartyChatCharacterSortType[]] = [
  mostTalked,
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "최신순", value: "createdAt.desc" },
];

type Options = { initialSelectedSortType?: PartyChatCharacterSortType; screenName: string };

/** Stories that can be played in parties, in the selected order. */
export function usePartyChatCharacters({ initialSelectedSortType, screenName }: Options) {
  const showActionSheet = useActionSheet();
  // Without an initial order the list starts with partyChatMessageCount.desc. The tuple type
  // guarantees that this first entry exists, and later changes of the option have no effect.
  const [currentSort, setCurrentSort] = useState(initialSelectedSortType ?? partyChatCharacterSortTypes[0]);
  const target = useGuestQueryTarget();
  const query = partyChatInfinityQuery.getPartyChatStories({
    isPartyChatUsed: true,
    sort: currentSort.value,
    target,
  });
  const list = useStoryList({ ...withScreenKey(query, screenName), refetchOnWindowFocus: false });

  // True after the first load; a new order reloads only the stories.
  const [isInitialized, setInitialized] = useState(false);
  // Setting state while rendering is allowed as long as a condition ends it: on the next pass the
  // flag is true and this is skipped.
  if (!isInitialized && !list.isLoading) setInitialized(true);

  // Orders are matched by value and not by object, so an initial order created elsewhere is still
  // marked as selected.
  const onPressSelectSort = () =>
    showActionSheet({
      actions: partyChatCharacterSortTypes.map((sort) => (
        <ActionSheetItem
          key={sort.value}
          title={sort.name}
          selected={sort.value === currentSort.value}
          onPress={() => setCurrentSort(sort)}
        />
      )),
    });
  return { ...list, currentSort, isInitialized, onPressSelectSort };
}
