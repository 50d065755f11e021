/*
 * Provides the full comment tab of a story and the short comment summary for its info page. In the
 * tab, one sharing hook holds the chosen ending, the private flag and the state of the sheet and
 * the modal. The comment input, the ending sheet and the card modal all read from that hook and
 * report back to it, so they stay in step. The summary keeps no state and leaves opening the full
 * list to its caller.
 */
import { StyleSheet, View } from "react-native";
import { CommentTab } from "@/components/comments/CommentTab";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CommentPreviewBox } from "@/components/content/CommentPreviewBox";
import { EndingShareBottomSheet } from "@/components/endingShare/EndingShareBottomSheet";
import { EpiloguePreview } from "@/components/endingShare/EpiloguePreview";
import { PrivateToggle } from "@/components/endingShare/PrivateToggle";
import { useCommentEndingShare } from "@/components/endingShare/useCommentEndingShare";
import { AttachEndingButton, commentEndings, EndingCardModal } from "@/components/endings/CommentEndings";
import type { Story } from "@/features/content/records";
import { useGetStory } from "@/features/content/storyQueries";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Only the id and the adult flag come from the caller; the comment count is read from the story
 * query.
 */
type CommentTabViewProps = { story: Pick<Story, "_id" | "isAdult"> };

/** Comment tab of a story's page. */
export function CommentTabView({ story: { _id, isAdult } }: CommentTabViewProps) {
  // These params are handed back in guestRedirect with the comment tab as the initial one, so the
  // redirect target keeps the story and lands on the comments.
  const { params } = useRootRoute<"StoryInfoScreen">();
  // The query result calls the story character. Its comment count falls back to 0 until the story
  // has loaded.
  const { character } = useGetStory({ storyId: _id });
  const share = useCommentEndingShare({ storyId: _id });
  // The chosen ending's card decides the input's extras. With a card, its preview and the private
  // toggle appear; without one, the attach button appears if sharing is possible, and otherwise
  // nothing does.
  const chosen = share.selectedEnding?.epilogue.primaryEndingCard;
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

/**
 * character is a story here, narrowed to the comment fields that the summary reads.
 */
type CharacterCommentInfoProps = {
  character: Pick<Story, "isCommentBlocked" | "commentCount" | "representativeComment">;
  onPressComment: () => void;
};

const styles = StyleSheet.create({
  column: { gap: 12, paddingHorizontal: 20 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexDirection: "row", gap: 8 },
});

/**
 * The count is formatted for the locale, so 1234 may read "1,234건".
 */
export function CharacterCommentInfo({ character, onPressComment }: CharacterCommentInfoProps) {
  // Blocked comments hide the whole summary, including the count and the link to the full list.
  if (character.isCommentBlocked) return null;
  return (
    <View style={styles.column}>
      <View style={styles.header}>
        <View style={styles.title}>
          <Typo size="md" weight="medium" fontColor="lineGray1">
            댓글
          </Typo>
          <Typo size="md" weight="medium" fontColor="lineGray3">
            {`${character.commentCount.toLocaleString()}건`}
          </Typo>
        </View>
        <Pressable accessibilityRole="link" accessibilityLabel="댓글 전체보기" onPress={onPressComment}>
          <Typo size="md" weight="medium" fontColor="blue">
            전체보기
          </Typo>
        </Pressable>
      </View>
      <CommentPreviewBox comment={character.representativeComment} />
    </View>
  );
}
