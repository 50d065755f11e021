/*
 * Shows one comment, cut to three lines, under a header with the total count and a link to the
 * full list.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CommentPreviewBox } from "@/components/content/CommentPreviewBox";
import type { CommentDTO } from "@/features/comments/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";

/**
 * Two fields of the comment are enough, so a caller needn't have the whole record. The count is
 * passed separately, since one comment can't tell how many there are; it is shortened by the
 * formatter before the unit is added.
 */
type Props = { comment: Pick<CommentDTO, "content" | "writer">; commentCount: number; onPress: () => void };

/**
 * The header pushes the link to the far edge, while the inner title row keeps the label and the
 * count together. Only the link gets onPress.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { flexDirection: "row", gap: 4 },
});

/** What people say of a character, in short. */
export const CharacterCommentPreview = ({ comment, commentCount, onPress }: Props) => (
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
