/*
 * Offers the works tab its sort orders through the shared useSort hook, in a list typed never to
 * be empty.
 */
import type { SortOption } from "@/components/common/popups/SortView";
import { useSort } from "@/components/common/sheets/useChoiceSheet";

const SORTS: [SortOption, ...SortOption[]] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "대화 많은 순", value: "totalMessageCount.desc" },
];

export const useUserProfileCharacterSort = () => useSort(SORTS);
