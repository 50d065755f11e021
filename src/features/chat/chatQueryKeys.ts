/*
 * Pairs each chat query with the request that loads it, so that the same parameters lead to the
 * same cached answer. Keys hold plain ids or a service type, never the parameter object itself.
 * Once the set is built, its queries are registered in queryMarks, which needs the finished keys.
 */
import { createQueryKeys } from "@/services/query/createQueryKeys";
import { queryMarks } from "@/services/query/queryMarks";
import { getChat } from "./api/getChat";
import { getChatByStoryId } from "./api/getChatByStoryId";
import { getChatModelV2 } from "./api/getChatModelV2";
import { getChatModelV3 } from "./api/getChatModelV3";
import { getChatParameters } from "./api/getChatParameters";
import { getChatRoomSummaryV1EditHistory } from "./api/getChatRoomSummaryV1EditHistory";
import { getChatSummariesV1 } from "./api/getChatSummariesV1";
import { getChatSummariesVersion } from "./api/getChatSummariesVersion";
import type { ModelServiceType } from "./enums";

export const chatQueryKeys = createQueryKeys("@chat", {
  getChatByStoryId: (storyId: string) => ({
    queryKey: [storyId],
    queryFn: () => getChatByStoryId(storyId),
  }),
  getChatModelV2: (params: { serviceType: ModelServiceType }) => ({
    queryKey: [params.serviceType],
    queryFn: () => getChatModelV2(params),
  }),
  // Without a storyId the key ends in "none": { serviceType: "story" } gives ["story", "none"],
  // apart from the list of any one story.
  getChatModelV3: (params: { serviceType: ModelServiceType; storyId?: string }) => ({
    queryKey: [params.serviceType, params.storyId ?? "none"],
    async queryFn() {
      // Awaited rather than returned directly, because the check below needs the loaded list.
      const list = await getChatModelV3(params);
      // No chat can be without one: it is a failure, and can be tried again.
      if (!list.models.length) throw new Error("No chat mode is on offer");
      return list;
    },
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

queryMarks.kept.add(chatQueryKeys.getChatModelV3, chatQueryKeys.getChatRoomInfoV2);
// Takes the whole set, whereas the kept queries are named one by one above.
queryMarks.blockDependent.add(chatQueryKeys);
