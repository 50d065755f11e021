/*
 * Shows the number of comments, a link to all of them and one representative comment. The link's
 * press goes to the parent, which decides where it leads.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CommentPreviewBox } from "@/components/content/CommentPreviewBox";
import type { Story } from "@/features/content/records";

type Props = {
  /**
   * Picks just the fields used here, so the caller needn't hold a whole story.
   */
  character: Pick<Story, "isCommentBlocked" | "commentCount" | "representativeComment">;
  onPressComment: () => void;
};

const styles = StyleSheet.create({
  column: { gap: 12, paddingHorizontal: 20 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexDirection: "row", gap: 8 },
});

/** What readers say of a story, in short. */
export function CharacterCommentInfo({ character, onPressComment }: Props) {
  // Blocked comments remove the whole section, header and link included. A count of zero doesn't:
  // the header then reads "0건", and the preview box still gets the representative comment.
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
