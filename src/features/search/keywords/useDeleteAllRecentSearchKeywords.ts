/*
 * Clears the recent keywords on the server, then empties the cached list by keeping none.
 */
import { deleteAllRecentSearchKeywords } from "@/features/search/api/deleteAllRecentSearchKeywords";
import { useForgetKeywords } from "./useForgetKeywords";

export const useDeleteAllRecentSearchKeywords = () =>
  useForgetKeywords<void>({ forget: deleteAllRecentSearchKeywords, isKept: () => false });
