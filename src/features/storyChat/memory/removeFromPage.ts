import type { ChatSummaryV2Page } from "@/features/storyRooms/records";

/** A page without some memories. The first one also keeps the counts of the whole list. */
export const removeFromPage =
  (ids: string[], userCreatedCount: number) =>
  (page: ChatSummaryV2Page, index: number): ChatSummaryV2Page => ({
    ...page,
    summaries: page.summaries.filter(({ _id }) => !ids.includes(_id)),
    ...(index === 0 && {
      totalCount: page.totalCount - ids.length,
      userCreatedCount: page.userCreatedCount - userCreatedCount,
    }),
  });
