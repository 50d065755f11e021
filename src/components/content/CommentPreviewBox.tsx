/*
 * Renders one comment as a tinted row, the writer's portrait followed by the text, or an
 * invitation to write the first comment. Whether a comment is passed decides the portrait, the
 * text colour and the alignment together.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { Portrait } from "@/components/common/images/Portrait";
import type { CommentDTO } from "@/features/comments/records";

/**
 * Null and undefined both count as having no comment. Only the content and writer are needed, so a
 * caller needn't hold a full record.
 */
type Props = Pick<TypoProps, "numberOfLines"> & { comment?: Pick<CommentDTO, "content" | "writer"> | null };

const AVATAR_SIZE = 26;

/**
 * The text takes up the width left beside the portrait, or the whole row when there is no
 * portrait.
 */
const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", gap: 8, padding: 12, borderRadius: 8 },
  text: { flex: 1 },
});

/** Preview of a work's representative comment. */
export function CommentPreviewBox({ comment, numberOfLines }: Props) {
  const { colors } = useColors();
  return (
    <View style={[styles.box, { backgroundColor: colors.accent }]}>
      {comment && <Portrait uri={comment.writer?.profileImage?.w600} side={AVATAR_SIZE} />}
      <Typo
        weight="medium"
        leading="paragraph"
        fontColor={comment ? "primary" : "lineGray2"}
        numberOfLines={numberOfLines}
        textAlign={comment ? undefined : "center"}
        style={styles.text}
      >
        {comment?.content || "첫 댓글을 남겨보세요"}
      </Typo>
    </View>
  );
}
