import { type Ref, useState } from "react";
import type { CommentListHandle } from "@/components/comments/CommentListBody";
import { CommentTab } from "@/components/comments/CommentTab";
import { commentEndings } from "@/components/endings/comments/commentEndings";
import { EndingCardModal } from "@/components/endings/comments/EndingCardModal";
import type { AttachedEndingCard } from "@/features/comments/records";
import type { Story } from "@/features/content/records";
import { useGetStory } from "@/features/storyDetail/useGetStory";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = { story: Pick<Story, "_id" | "isAdult">; commentListRef?: Ref<CommentListHandle> };

/** "댓글" on a story's page. */
export function CommentTabView({ story: { _id, isAdult }, commentListRef }: Props) {
  const { params } = useRootRoute<"StoryInfoScreen">();
  const { character } = useGetStory({ storyId: _id });
  const [shownEnding, setShownEnding] = useState<AttachedEndingCard>();
  return (
    <>
      <CommentTab
        endings={commentEndings}
        onPressEndingCard={setShownEnding}
        targetType="stories"
        targetId={_id}
        isAdult={isAdult}
        totalCount={character?.commentCount ?? 0}
        guestRedirect={{ screen: "StoryInfoScreen", params: { ...params, initialTabKey: "comment" } }}
        commentListRef={commentListRef}
      />
      <EndingCardModal endingCard={shownEnding} onClose={() => setShownEnding(undefined)} />
    </>
  );
}
