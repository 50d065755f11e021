/*
 * Shows the endings of one starting set in a grid and opens the epilogues of the one that is
 * pressed. The chosen sort order is local state that feeds the query, so the order comes from the
 * query and nothing is sorted here. A press first logs the event and then pushes the next screen
 * with the data it needs from the ending.
 */
import { useState } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import {
  CollectedEndingsEmptyComponent,
  EndingGrid,
  getEndingCellWidth,
} from "@/components/endings/EndingGrid";
import { EndingListHeader } from "@/components/endings/EndingListHeader";
import { getGalleryProperties, useChatCollectedEndingsLogger } from "@/components/endings/endingEvents";
import { useGetCollectedEndingsByBaseSet } from "@/features/collectedEndings/queries";
import type { CollectedEnding } from "@/features/collectedEndings/records";
import { useGetStory } from "@/features/content/storyQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ChatCollectedEndingsListItem, GAP, PADDING_TOP } from "./ChatCollectedEndingsListItem";

type Props = AppParamList["ChatCollectedEndingsScreen"] & { baseSetId: string };
type Sort = { name: string; value: "newest" | "rarity" };

/**
 * The pair type guarantees that both entries exist, so the first can serve as the starting order
 * without a check for undefined.
 */
const SORTS: [Sort, Sort] = [
  { name: "최신순", value: "newest" },
  { name: "등급순", value: "rarity" },
];

/** All endings of a starting set, collected or not. */
export function ChatCollectedEndingsList({ snapshotId, storyId, storyName, baseSetId }: Props) {
  const navigation = useRootNavigation();
  // The same gap goes to the grid below. The two must agree, or the cells won't fit the row they
  // were measured for.
  const itemWidth = getEndingCellWidth(useWindowFrame().width, GAP);
  const showChoices = useChoiceSheet(true);
  const [sort, setSort] = useState(SORTS[0]);
  // While this loads, the header gets undefined as its count, so that it isn't told there are 0
  // endings.
  const { endings, isLoading, hasFailed, refetch } = useGetCollectedEndingsByBaseSet({
    snapshotId,
    baseSetId,
    orderBy: sort.value,
  });
  // The story and the user id are used only for the log entry of a press.
  const { character: story } = useGetStory({ storyId });
  const userUid = useUserProfileStore(({ userProfile }) => userProfile?.zorliUid);
  const { logClickEndingGalleryItem } = useChatCollectedEndingsLogger();

  // Uncollected endings can be opened too. They take their hint and blurred image along, and the
  // next screen decides by isCollected what it shows.
  function open({ baseEndingId, name, rarity, hint, isCollected, endingCard }: CollectedEnding) {
    logClickEndingGalleryItem({
      ...getGalleryProperties(story, userUid),
      ending_grade: rarity,
      ending_id: baseEndingId,
      ending_name: name,
    });
    // An ending without a rarity image is passed on as legacy, and the next screen then offers no
    // grid view or gradient for it.
    const { rarityImageUrl, blurredEndingImageUrl: blurImageUrl } = endingCard;
    navigation.push("ChatCollectedEpiloguesScreen", {
      snapshotId,
      storyId,
      storyName,
      endingId: baseEndingId,
      endingName: name,
      rarity,
      rarityImageUrl,
      isCollected,
      isLegacy: !rarityImageUrl,
      hint,
      blurImageUrl,
    });
  }
  // Loading is checked before failure, so the empty message is left for a query that has finished
  // without an error.
  const getPlaceholder = () => {
    if (isLoading) return <ListLoading />;
    return hasFailed ? <ListFailure onRetry={() => void refetch()} /> : <CollectedEndingsEmptyComponent />;
  };
  return (
    <EndingGrid
      data={endings}
      getKey={({ baseEndingId }) => baseEndingId}
      gap={GAP}
      paddingTop={PADDING_TOP}
      header={
        <EndingListHeader
          title="엔딩"
          totalCount={isLoading ? undefined : endings.length}
          sortLabel={sort.name}
          onPressSortOrder={() => showChoices({ choices: SORTS, current: sort, onChoose: setSort })}
        />
      }
      empty={getPlaceholder()}
      renderItem={({ item }) => (
        <ChatCollectedEndingsListItem ending={item} itemWidth={itemWidth} onPress={() => open(item)} />
      )}
    />
  );
}
