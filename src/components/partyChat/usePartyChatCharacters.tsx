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

/** The orders of the stories that parties play; the first one unless told otherwise. */
const partyChatCharacterSortTypes: [PartyChatCharacterSortType, ...PartyChatCharacterSortType[]] = [
  mostTalked,
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "최신순", value: "createdAt.desc" },
];

type Options = { initialSelectedSortType?: PartyChatCharacterSortType; screenName: string };

/** The stories that parties play, in the order that the reader picks. */
export function usePartyChatCharacters({ initialSelectedSortType, screenName }: Options) {
  const showActionSheet = useActionSheet();
  const [currentSort, setCurrentSort] = useState(initialSelectedSortType ?? partyChatCharacterSortTypes[0]);
  const target = useGuestQueryTarget();
  const query = partyChatInfinityQuery.getPartyChatStories({
    isPartyChatUsed: true,
    sort: currentSort.value,
    target,
  });
  const list = useStoryList({ ...withScreenKey(query, screenName), refetchOnWindowFocus: false });

  // After the first answer another order changes the stories only.
  const [isInitialized, setInitialized] = useState(false);
  if (!isInitialized && !list.isLoading) setInitialized(true);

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
