/*
 * Draws the row below a comment, with reactions on the left and the menu button on the right; all
 * state and handlers come from the caller.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ReactionButtons } from "./ReactionButtons";

type Props = {
  isLiked: boolean;
  isMasked: boolean;
  isReply: boolean;
  likeCount: number;
  replyCount: number;
  onPressAction: () => void;
  onPressLike: () => void;
  onPressReply: () => void;
};

/**
 * For a reply `answers` is undefined, so `replyCount` and `onPressReply` have no effect.
 * `isMasked` reaches only the reactions; the menu button stays active.
 */
export const CommentItemFooter = ({
  isLiked,
  isMasked,
  isReply,
  likeCount,
  replyCount,
  onPressAction,
  onPressLike,
  onPressReply,
}: Props) => (
  <HStack justifyContent="space-between" alignItems="center">
    <ReactionButtons
      isLiked={isLiked}
      likeCount={likeCount}
      isLikeOff={isMasked}
      onPressLike={onPressLike}
      answers={isReply ? undefined : { name: "답글", count: replyCount, onPress: onPressReply }}
    />
    <ThemedIcon.Pressable
      width={16}
      color="lineGray2"
      accessibilityRole="button"
      accessibilityLabel="댓글 메뉴"
      hitSlop={12}
      onPress={onPressAction}
    >
      <Ellipsis />
    </ThemedIcon.Pressable>
  </HStack>
);
