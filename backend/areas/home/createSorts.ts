import type { HomeSectionQuery } from "@/features/home/records";

/** The orders that a page's list offers. `path` is the list's own, `wish` what its works have in common. */
export const createSorts = (path: string, wish: Record<string, string>): HomeSectionQuery[] =>
  [
    // A page's list begins with what the rows above it don't show.
    ...(wish.page ? [["추천순", "unseen"]] : []),
    ["인기순", "popular"],
    ["최신순", "newest"],
    ["좋아요순", "liked"],
    ["댓글순", "commented"],
  ].map(([name = "", order = ""]) => ({
    name,
    resourceUrl: `${path}?${new URLSearchParams({ ...wish, order })}`,
    shouldSaveLocally: true,
  }));
