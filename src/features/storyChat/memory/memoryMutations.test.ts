/*
 * Checks where a new memory lands in two loaded pages and how the counts follow. Pages are written
 * as strings: "ab cd" means a and b on the first page, c and d on the second, and "+" is the new
 * memory.
 */
import type { ChatSummaryV2Page } from "@/features/storyChat/records";
import { insertIntoPages } from "./memoryMutations";

const remember = (_id: string) => ({ _id, title: _id, summary: _id, createdBy: "user" as const });
/**
 * The counts exceed the loaded items, as in a list that is only partly loaded.
 */
const createPage = (...ids: string[]): ChatSummaryV2Page => ({
  summaries: ids.map(remember),
  totalCount: 9,
  userCreatedCount: 4,
});
const beside = (placement: "above" | "below", referenceSummaryId: string) => ({
  position: { placement, referenceSummaryId },
});

test.each([
  ["at the head, the newest first", { orderBy: "newest" }, "+ab cd", 10],
  ["at the end of what is loaded, the oldest first", { orderBy: "oldest" }, "ab cd+", 10],
  ["above the first one", { orderBy: "oldest", ...beside("above", "a") }, "+ab cd", 10],
  ["below a page's last one", { orderBy: "newest", ...beside("below", "b") }, "ab+ cd", 10],
  ["once, when it is there already", { orderBy: "newest" }, "ab cd", 9, "c"],
  ["nowhere, when its neighbour isn't loaded", { orderBy: "newest", ...beside("below", "z") }, "ab cd", 9],
] as const)("a new memory shows %s", (_name, placement, expected, totalCount, id: string = "+") => {
  const pages = [createPage("a", "b"), createPage("c", "d")];
  const shown = pages.map(insertIntoPages(pages, remember(id), placement));
  expect(shown.map(({ summaries }) => summaries.map(({ _id }) => _id).join("")).join(" ")).toBe(expected);
  // Total and user count start 5 apart and must grow together: 10 goes with 5, while an unchanged
  // 9 goes with 4.
  expect(shown[0]).toMatchObject({ totalCount, userCreatedCount: totalCount - 5 });
});
