/*
 * Provides the two views of a character's comments: the full tab, and a preview with one comment
 * that leads to the whole list. The tab reads the count from the character query, while the
 * preview gets its comment and count from the parent.
 */
import { StyleSheet, View } from "react-native";
import { CommentTab } from "@/components/comments/CommentTab";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CommentPreviewBox } from "@/components/content/CommentPreviewBox";
import type { CommentDTO } from "@/features/comments/records";
import { useGetCharacter } from "@/features/content/characterQueries";
import type { Character } from "@/features/content/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Asks for no more than the id, as the count is taken from the query below and not from the passed
 * character.
 */
type CommentTabViewProps = { character: Pick<Character, "_id"> };

/** Comment tab of a character's page. */
export function CommentTabView({ character: { _id } }: CommentTabViewProps) {
  const { params } = useRootRoute<"CharacterInfoScreen">();
  const { character } = useGetCharacter({ characterId: _id });
  // `totalCount` stays undefined until the character is loaded, which keeps "not known yet" apart
  // from zero. The redirect repeats the current route parameters and then overrides the tab key;
  // the key has to come after the spread, or the tab the page was first opened with would win.
  return (
    <CommentTab
      targetType="characters"
      targetId={_id}
      totalCount={character && (character.commentCount ?? 0)}
      guestRedirect={{ screen: "CharacterInfoScreen", params: { ...params, initialTabKey: "comment" } }}
    />
  );
}

/**
 * `onPress` belongs to the link beside the count, which shows the whole list; the comment box gets
 * no handler.
 */
type CharacterCommentPreviewProps = {
  comment: Pick<CommentDTO, "content" | "writer">;
  commentCount: number;
  onPress: () => void;
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexDirection: "row", gap: 4 },
});

export const CharacterCommentPreview = ({ comment, commentCount, onPress }: CharacterCommentPreviewProps) => (
  <View style={styles.column}>
    <View style={styles.header}>
      <View style={styles.title}>
        <Typo size="md" weight="medium" fontColor="lineGray2">
          댓글
        </Typo>
        <Typo size="md" weight="medium" fontColor="lineGray3">
          {`${formatNumberWithMillion(commentCount)}건`}
        </Typo>
      </View>
      <Pressable accessibilityRole="link" accessibilityLabel="댓글 전체보기" onPress={onPress}>
        <Typo size="sm" weight="semibold">
          전체보기
        </Typo>
      </Pressable>
    </View>
    <CommentPreviewBox comment={comment} numberOfLines={3} />
  </View>
);
