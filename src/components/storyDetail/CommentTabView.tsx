/*
 * Joins the general comment tab to the sharing of endings on a story's page. The state of sharing
 * lives in one hook: the ending picked in the bottom sheet comes back as a preview above the
 * comment input, goes along with the comment, and can be removed again. A card pressed in the list
 * of comments opens in a modal fed by the same hook.
 */
import { CommentTab } from "@/components/comments/CommentTab";
import { EndingShareBottomSheet } from "@/components/endingShare/EndingShareBottomSheet";
import { EpiloguePreview } from "@/components/endingShare/EpiloguePreview";
import { PrivateToggle } from "@/components/endingShare/PrivateToggle";
import { useCommentEndingShare } from "@/components/endingShare/useCommentEndingShare";
import { AttachEndingButton, commentEndings, EndingCardModal } from "@/components/endings/CommentEndings";
import type { Story } from "@/features/content/records";
import { useGetStory } from "@/features/content/storyQueries";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = { story: Pick<Story, "_id" | "isAdult"> };

/** "댓글" on a story's page. */
export function CommentTabView({ story: { _id, isAdult } }: Props) {
  const { params } = useRootRoute<"StoryInfoScreen">();
  // Fetched here for the comment count alone, as the story prop carries just an id and the adult
  // flag. The count reads 0 until the story is there.
  const { character } = useGetStory({ storyId: _id });
  const share = useCommentEndingShare({ storyId: _id });
  // Undefined while no ending is picked; both the preview and the control at the lower left depend
  // on it.
  const chosen = share.selectedEnding?.epilogue.primaryEndingCard;
  // The lower left has three states: the private toggle once an ending is picked, the attach
  // button if the story can be shared but nothing is picked, and otherwise nothing. In the guest
  // redirect, initialTabKey comes after the spread so that it overrides the tab in the current
  // params.
  return (
    <>
      <CommentTab
        endings={commentEndings}
        onPressEndingCard={share.handlePressEndingCard}
        commentInputHeader={
          chosen && <EpiloguePreview {...chosen} isDeletable onDelete={share.handleDeleteEnding} />
        }
        commentInputBottomLeft={
          chosen ? (
            <PrivateToggle
              isPrivate={share.isPrivate}
              onTogglePrivate={() => share.setIsPrivate(!share.isPrivate)}
            />
          ) : share.isShareable ? (
            <AttachEndingButton onPress={share.openEndingSheet} />
          ) : undefined
        }
        commentInputEndingCard={share.endingCard}
        onCommentRegisterSuccess={share.handleRegisterSuccess}
        targetType="stories"
        targetId={_id}
        isAdult={isAdult}
        totalCount={character?.commentCount ?? 0}
        guestRedirect={{ screen: "StoryInfoScreen", params: { ...params, initialTabKey: "comment" } }}
      />
      {share.isEndingSheetVisible && (
        <EndingShareBottomSheet
          storyId={_id}
          onSelect={share.handleSelectEnding}
          onDismiss={share.closeEndingSheet}
        />
      )}
      <EndingCardModal endingCard={share.endingModalData} onClose={share.closeEndingModal} />
    </>
  );
}
