import { useEffect, useEffectEvent, useState } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { type EndingTab, StartingSetTabs } from "@/components/endings/StartingSetTabs";
import {
  useCheckCollectedEndings,
  useGetCollectedCustomEndingCards,
  useGetCollectedEndingsInfoBySnapshot,
  useGetCollectedEndingsNewStatus,
} from "@/features/collectedEndings/queries";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ChatCollectedCustomEndingCardList } from "./components/ChatCollectedCustomEndingCardList";
import { ChatCollectedEndingsList } from "./components/ChatCollectedEndingsList";

/** What a reader has collected of a story's endings. */
export default function ChatCollectedEndingsScreen() {
  const { params } = useRootRoute<"ChatCollectedEndingsScreen">();
  const { snapshotId, storyId } = params;
  const { startingSets, isLoading, hasFailed, refetch } = useGetCollectedEndingsInfoBySnapshot({
    snapshotId,
  });
  const { totalCount: ownCardCount = 0 } = useGetCollectedCustomEndingCards({
    snapshotId,
    orderBy: "newest",
    exceptError: false,
  });

  // Other ways into the story begin anew with the first.
  const ways = startingSets.map(({ baseSetId }) => baseSetId).join();
  const [choice, setChoice] = useState<{ ways: string; tab: EndingTab }>();
  const tab = choice?.ways === ways ? choice.tab : startingSets[0];

  const { hasNew } = useGetCollectedEndingsNewStatus({ storyId });
  const { viewNewCollectedEnding } = useCheckCollectedEndings({ storyId });
  const tellSeen = useEffectEvent(viewNewCollectedEnding);
  useEffect(() => {
    if (hasNew) tellSeen();
  }, [hasNew]);

  const getList = () => {
    if (tab === "customEndingCard") return <ChatCollectedCustomEndingCardList {...params} />;
    if (tab) return <ChatCollectedEndingsList {...params} baseSetId={tab.baseSetId} />;
    if (isLoading) return <ListLoading />;
    return hasFailed && <ListFailure onRetry={() => void refetch()} />;
  };
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation back title="엔딩 컬렉션" />
      <StartingSetTabs
        ownVariant="brand"
        startingSets={startingSets}
        currentTab={tab}
        setCurrentTab={(next) => setChoice({ ways, tab: next })}
        hasCustomEndingCards={ownCardCount > 0}
      />
      {getList()}
    </ScreenLayout>
  );
}
