/*
 * Chooses what stands at either end of the list. The oldest end is settled first by an early
 * return, so the checks after it concern the newest end alone: suggestions when sorted oldest
 * first, the play guide while the chat has barely begun, both together, or nothing.
 */
import { HeadNoticeText } from "@/components/chat/RoomMessageList";
import { View } from "@/components/common/design/View";
import { EpisodeChatPlayGuide } from "@/components/storyChat/guide/EpisodeChatPlayGuide";
import { MessageRecommendationList } from "@/components/storyChat/suggestions/MessageRecommendationList";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";

type Props = {
  messageGroupList: MessageGroup[];
  sortOrder: ChatMessageListSortOrder;
  /** The top of the list, or its newest end. */
  position: "oldest" | "newest";
};

/** What stands beyond the first and the last turn. */
export function ListEndComponent({ messageGroupList, sortOrder, position }: Props) {
  const { selectedStartingSet } = useEpisodeChatDataState();
  const isOldestFirst = sortOrder === ChatMessageListSortOrder.ASC;
  // An empty list shows no notice.
  if (position === "oldest") return <HeadNoticeText visible={messageGroupList.length > 0} />;

  const [firstGroup, ...otherGroups] = messageGroupList;
  // Needs exactly one turn, spoken by the assistant. An empty list fails on the missing role, and
  // a second turn leaves `otherGroups` with length 1.
  const hasPlayGuide =
    otherGroups.length === 0 &&
    firstGroup?.[0]?.role === EpisodeChatMessageRole.ASSISTANT &&
    Boolean(selectedStartingSet?.playGuide);
  // Newest-first, the suggestions stand in the newest answer's own container.
  if (!hasPlayGuide && !isOldestFirst) return null;
  return (
    <View gap={24}>
      {isOldestFirst && <MessageRecommendationList sortOrder={sortOrder} />}
      {hasPlayGuide && <EpisodeChatPlayGuide />}
    </View>
  );
}
