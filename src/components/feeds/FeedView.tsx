/*
 * Draws one feed post as a writer row, a body and a row of like and comment buttons. It holds no
 * state: the post arrives whole as `feed`, and presses go to callbacks from the props. The body is
 * markdown cut by shortenPost, or a fixed notice when the post is blind. The like and menu
 * callbacks are required, while the profile and content callbacks are optional and their areas are
 * disabled without them.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { StyleSheet, View, type ViewProps } from "react-native";
import { CommentItemHeader } from "@/components/comments/CommentItemHeader";
import { ReactionButtons } from "@/components/comments/ReactionButtons";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Portrait } from "@/components/common/images/Portrait";
import FeedMarkdown from "@/components/common/markdown/FeedMarkdown";
import type { CommentWriter } from "@/features/comments/records";
import type { FeedPost } from "@/features/feeds/records";
import { shortenPost } from "./shortenPost";

type Props = ViewProps & {
  feed: FeedPost;
  /**
   * Spread over the writer for the header, so this value counts there even when it is undefined.
   */
  badge?: CommentWriter["badge"];
  /** The writer is the owner of the profile. */
  isContentOwner: boolean;
  /** Longer texts are shortened. 0: no limit. */
  maxContentLength?: number;
  /**
   * Serves both the body and the comment count. A blind post has no pressable body, but its
   * comment count still gets this callback.
   */
  onPressContent?: () => void;
  onPressMore: () => void;
  onPressLike: () => void;
  /**
   * Without it the writer's area is disabled and loses its link role.
   */
  onPressProfile?: () => void;
};

const AVATAR = 36;
const HIDDEN_TEXT = "신고 누적으로 숨김 처리된 피드입니다.";

/**
 * `flexShrink` on the writer and the names makes a long name give way instead of pushing the menu
 * button out of the row.
 */
const styles = StyleSheet.create({
  frame: { gap: 12 },
  head: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: 12 },
  writer: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 10 },
  names: { flexShrink: 1 },
});

/**
 * `style` is kept out of the rest so that it can be merged after the frame: a caller's `gap` wins
 * over 12, and other callers keep the frame.
 */
export function FeedView({
  feed,
  badge,
  isContentOwner,
  maxContentLength = 0,
  onPressContent,
  onPressMore,
  onPressLike,
  onPressProfile,
  style,
  ...props
}: Props) {
  // `isBlind` picks the body here. The header is given false instead, so the writer is passed on
  // the same way for a blind post.
  const { writer, content, isBlind, isChanged, updatedAt } = feed;
  return (
    <View {...props} style={[styles.frame, style]}>
      <View style={styles.head}>
        <Pressable
          accessibilityRole={onPressProfile && "link"}
          disabled={!onPressProfile}
          onPress={onPressProfile}
          style={styles.writer}
        >
          <Portrait uri={writer.profileImage?.w200} side={AVATAR} borderWidth={1} />
          <View style={styles.names}>
            <CommentItemHeader
              item={{
                writer: { ...writer, badge },
                isBlind: false,
                isMaker: isContentOwner,
                updatedAt,
                isEdited: isChanged,
              }}
            />
          </View>
        </Pressable>
        <ThemedIcon.Pressable
          width={20}
          color="lineGray2"
          accessibilityRole="button"
          accessibilityLabel="피드 메뉴"
          hitSlop={12}
          onPress={onPressMore}
        >
          <Ellipsis />
        </ThemedIcon.Pressable>
      </View>
      {isBlind ? (
        <Typo
          size="sm"
          weight="medium"
          fontColor="lineGray2"
          textAlign="center"
          style={{ paddingVertical: 12 }}
        >
          {HIDDEN_TEXT}
        </Typo>
      ) : (
        <Pressable disabled={!onPressContent} onPress={onPressContent}>
          <FeedMarkdown contents={shortenPost(content, maxContentLength)} />
        </Pressable>
      )}
      <ReactionButtons
        isLiked={feed.isLiked}
        likeCount={feed.likeCount}
        onPressLike={onPressLike}
        answers={{ name: "댓글", count: feed.commentCount, onPress: onPressContent }}
      />
    </View>
  );
}
