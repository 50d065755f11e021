/*
 * Picks the liked list's title by whether the filter is adult-only.
 */
import { toSafetyFilter } from "@/features/home/curations";

export const getLikedTitle = (filter?: string) =>
  toSafetyFilter(filter).isAdultOnly ? "언세이프티 좋아요 목록" : "좋아요 목록";
