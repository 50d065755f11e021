/*
 * Deletes one recent keyword, then drops its exact matches from the cached list.
 */
import { deleteRecentKeyword } from "@/features/search/api/deleteRecentKeyword";
import { useForgetKeywords } from "./useForgetKeywords";

export const useDeleteRecentSearchKeyword = () =>
  useForgetKeywords({ forget: deleteRecentKeyword, isKept: (word, { keyword }) => word !== keyword });
