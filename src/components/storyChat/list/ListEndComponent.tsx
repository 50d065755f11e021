import { Button } from "@/components/common/design/Button";
import { View } from "@/components/common/design/View";
import { EpisodeChatPlayGuide } from "@/components/storyChat/guide/EpisodeChatPlayGuide";
import { MessageRecommendationList } from "@/components/storyChat/suggestions/MessageRecommendationList";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/enums";
import { HeadNoticeText } from "./HeadNoticeText";

type Props = {
  messageGroupList: MessageGroup[];
  sortOrder: ChatMessageListSortOrder;
  /** The top of the list, or its newest end. */
  position: "oldest" | "newest";
  /** Set when more messages could not be loaded. */
  onPressRetry?: () => void;
};

/** What stands beyond the first and the last turn. */
export function ListEndComponent({ messageGroupList, sortOrder, position, onPressRetry }: Props) {
  const { selectedStartingSet } = useEpisodeChatDataState();
  const isOldestFirst = sortOrder === ChatMessageListSortOrder.ASC;
  const retry = onPressRetry && isOldestFirst === (position === "newest") && (
    <View items="center" pv={12}>
      <Button label="더 불러오기" size="small" variant="outline" onPress={onPressRetry} />
    </View>
  );
  if (position === "oldest")
    return (
      <>
        <HeadNoticeText visible={messageGroupList.length > 0} />
        {retry}
      </>
    );

  const [firstGroup, ...otherGroups] = messageGroupList;
  const hasPlayGuide =
    otherGroups.length === 0 &&
    firstGroup?.[0]?.role === EpisodeChatMessageRole.ASSISTANT &&
    Boolean(selectedStartingSet?.playGuide);
  // Newest-first, the suggestions stand in the newest answer's own container.
  if (!hasPlayGuide && !isOldestFirst) return null;
  return (
    <View gap={24}>
      {retry}
      {isOldestFirst && <MessageRecommendationList sortOrder={sortOrder} />}
      {hasPlayGuide && <EpisodeChatPlayGuide />}
    </View>
  );
}
