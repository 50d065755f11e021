/*
 * Draws the like button and, if answers are given, a second button with their count. Nothing is
 * stored here: the liked state and both counts come from the parent, which has to update them
 * after a press. Counts are shortened by the same formatter on screen and in the spoken labels.
 */
import Heart from "lucide-react-native/icons/heart";
import MessageSquare from "lucide-react-native/icons/message-square";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { formatNumberWithMillion } from "@/lib/formatNumber";

type Props = {
  isLiked: boolean;
  likeCount: number;
  isLikeDisabled?: boolean;
  /**
   * Without onPress the count still shows, but its button is disabled.
   */
  onPressLike: () => void;
  /** The number of replies or comments. */
  answers?: { name: string; count: number; onPress?: () => void };
};

/**
 * A fixed width keeps the second button in place when the like count appears or grows.
 */
const BUTTON = { width: 68, height: 32, alignItems: "center", gap: 4 } as const;

const Count = ({ count }: { count: number }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
    {formatNumberWithMillion(count)}
  </Typo>
);

/** The buttons below a comment or post: like, and open the replies. */
export function ReactionButtons({ isLiked, likeCount, isLikeDisabled = false, onPressLike, answers }: Props) {
  // The heart's fill needs an actual colour value, while ThemedIcon takes the colour's name.
  const { colors } = useColors();
  // A like count of 0 is hidden on screen but stays in the spoken label. The answer count shows
  // even at 0.
  return (
    <HStack>
      <HStack.Pressable
        {...BUTTON}
        accessibilityRole="button"
        accessibilityLabel={`좋아요 ${formatNumberWithMillion(likeCount)}`}
        aria-pressed={isLiked}
        disabled={isLikeDisabled}
        onPress={onPressLike}
      >
        <ThemedIcon width={16} color={isLiked ? "brand" : "lineGray2"}>
          <Heart fill={isLiked ? colors.brand : "none"} />
        </ThemedIcon>
        {likeCount > 0 && <Count count={likeCount} />}
      </HStack.Pressable>
      {answers && (
        <HStack.Pressable
          {...BUTTON}
          accessibilityRole="button"
          accessibilityLabel={`${answers.name} ${formatNumberWithMillion(answers.count)}`}
          disabled={!answers.onPress}
          onPress={answers.onPress}
        >
          <ThemedIcon width={16} color="lineGray2">
            <MessageSquare />
          </ThemedIcon>
          <Count count={answers.count} />
        </HStack.Pressable>
      )}
    </HStack>
  );
}
