import Ellipsis from "lucide-react-native/icons/ellipsis";
import Heart from "lucide-react-native/icons/heart";
import MessageSquare from "lucide-react-native/icons/message-square";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { formatNumberWithMillion } from "@/lib/formatNumber";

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

const BUTTON = { width: 68, height: 32, alignItems: "center", gap: 4 } as const;

const Count = ({ count }: { count: number }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
    {formatNumberWithMillion(count)}
  </Typo>
);

export function CommentItemFooter({
  isLiked,
  isMasked,
  isReply,
  likeCount,
  replyCount,
  onPressAction,
  onPressLike,
  onPressReply,
}: Props) {
  const { colors } = useColors();
  return (
    <HStack justifyContent="space-between" alignItems="center">
      <HStack>
        <HStack.Pressable
          {...BUTTON}
          accessibilityRole="button"
          accessibilityLabel={`좋아요 ${formatNumberWithMillion(likeCount)}`}
          aria-pressed={isLiked}
          disabled={isMasked}
          onPress={onPressLike}
        >
          <ThemedIcon width={16} color={isLiked ? "brand" : "lineGray2"}>
            <Heart fill={isLiked ? colors.brand : "none"} />
          </ThemedIcon>
          {likeCount > 0 && <Count count={likeCount} />}
        </HStack.Pressable>
        {!isReply && (
          <HStack.Pressable
            {...BUTTON}
            accessibilityRole="button"
            accessibilityLabel={`답글 ${formatNumberWithMillion(replyCount)}`}
            onPress={onPressReply}
          >
            <ThemedIcon width={16} color="lineGray2">
              <MessageSquare />
            </ThemedIcon>
            <Count count={replyCount} />
          </HStack.Pressable>
        )}
      </HStack>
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
}
