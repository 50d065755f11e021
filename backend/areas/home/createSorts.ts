import type { HomeSectionQuery } from "@/features/home/records";

/** Sort options of a list. `path` is the list's URL. */
export const createSorts = (path: string, filters: Record<string, string>): HomeSectionQuery[] =>
  [
    // Works of the rows above come last.
    ...(filters.page ? [["추천순", "unseen"]] : []),
    ["인기순", "popular"],
    ["최신순", "newest"],
    ["좋아요순", "liked"],
    ["댓글순", "commented"],
  ].map(([name = "", order = ""]) => ({
    name,
    resourceUrl: `${path}?${new URLSearchParams({ ...filters, order })}`,
    shouldSaveLocally: true,
  }));
