import { createQueryKeys } from "@lukemorales/query-key-factory";
import { addQueryMeta } from "@/services/query/rootQueryClient";
import { getChat } from "./api/getChat";
import { getChatByStoryId } from "./api/getChatByStoryId";
import { getChatParameters } from "./api/getChatParameters";
import { getChatRoomSummaryV1EditHistory } from "./api/getChatRoomSummaryV1EditHistory";
import { getChatSummariesV1 } from "./api/getChatSummariesV1";
import { getChatSummariesVersion } from "./api/getChatSummariesVersion";

export const chatQueryKeys = createQueryKeys("@chat", {
  getChatByStoryId: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getChatByStoryId(storyId),
  }),
  getChatParameters: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatParameters({ chatId }),
  }),
  getChatRoomInfoV2: (chatId: string) => ({ queryKey: [chatId], queryFn: () => getChat(chatId) }),
  getChatRoomSummaryV1EditHistory: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatRoomSummaryV1EditHistory(chatId),
  }),
  getChatSummariesV1: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatSummariesV1(chatId),
  }),
  getChatSummariesVersion: (chatId: string) => ({
    queryKey: [chatId],
    queryFn: () => getChatSummariesVersion(chatId),
  }),
});

// This mark is given for the whole scope, the next one for the room info alone.
addQueryMeta({ isBlockDependent: true }, chatQueryKeys);
addQueryMeta({ isSaved: true }, chatQueryKeys.getChatRoomInfoV2);
