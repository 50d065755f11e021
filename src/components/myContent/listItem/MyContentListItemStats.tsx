/*
 * Renders the message, like and comment counts of a work side by side as icons with numbers. A
 * caller may spread a whole work into it, since it reads these three fields and ignores the rest.
 */
import Heart from "lucide-react-native/icons/heart";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MessageSquareText from "lucide-react-native/icons/message-square-text";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Metric } from "@/components/content/Metric";
import type { MyContentItem } from "@/features/myContent/records";

/**
 * A count that is left out or undefined is shown as 0 through the defaults below, so a work
 * without comments reads 0 instead of losing the metric.
 */
type Props = Partial<Pick<MyContentItem, "totalMessageCount" | "likeCount" | "commentCount">>;

const small = { iconSize: 16, gap: 2 };

/** How much a work is played, liked and talked about. */
export const MyContentListItemStats = ({ totalMessageCount = 0, likeCount = 0, commentCount = 0 }: Props) => (
  <HStack gap={8} alignItems="center">
    <Metric {...small} label="대화" count={totalMessageCount}>
      <MessageCircle />
    </Metric>
    <Metric {...small} label="좋아요" count={likeCount}>
      <Heart />
    </Metric>
    <Metric {...small} label="댓글" count={commentCount}>
      <MessageSquareText />
    </Metric>
  </HStack>
);
