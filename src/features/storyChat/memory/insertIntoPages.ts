import type { ChatSummaryPosition, ChatSummaryV2, ChatSummaryV2Page } from "@/features/storyRooms/records";

type Place = { orderBy: "newest" | "oldest"; position?: ChatSummaryPosition };

/** Shows a new memory where the server has put it, as far as that part of the list is loaded. */
export function insertIntoPages(
  pages: ChatSummaryV2Page[],
  added: ChatSummaryV2,
  { orderBy, position }: Place,
) {
  const find = ({ summaries }: ChatSummaryV2Page) =>
    summaries.findIndex(({ _id }) => _id === position?.referenceSummaryId);
  // The list may have been read again since the server has added it.
  const isThere = pages.some(({ summaries }) => summaries.some(({ _id }) => _id === added._id));
  const findPage = () => {
    if (isThere) return -1;
    if (position) return pages.findIndex((page) => find(page) >= 0);
    return orderBy === "newest" ? 0 : pages.length - 1;
  };
  const findPlace = (page: ChatSummaryV2Page) => {
    if (position) return find(page) + (position.placement === "below" ? 1 : 0);
    return orderBy === "newest" ? 0 : page.summaries.length;
  };
  const target = findPage();

  return (page: ChatSummaryV2Page, index: number): ChatSummaryV2Page => {
    if (target < 0) return page;
    const place = findPlace(page);
    return {
      ...page,
      ...(index === target && {
        summaries: [...page.summaries.slice(0, place), added, ...page.summaries.slice(place)],
      }),
      ...(index === 0 && {
        totalCount: page.totalCount + 1,
        userCreatedCount: page.userCreatedCount + 1,
      }),
    };
  };
}
