/*
 * Defines four cursor-paginated queries for collected images, one for each request function.
 * Calling an entry with its request parameters gives query options: the list hooks spread them
 * into `useCollectedImageList`, and the invalidators read their `queryKey`, so both sides use one
 * key.
 */
import { Device } from "@/platform/Device";
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { getCharacterCollectedGeneratedImages } from "./api/getCharacterCollectedGeneratedImages";
import { getCharacterCollectedImagesWithStartingSet } from "./api/getCharacterCollectedImagesWithStartingSet";
import { getStoryCollectedGeneratedImages } from "./api/getStoryCollectedGeneratedImages";
import { getStoryCollectedImagesWithStartingSet } from "./api/getStoryCollectedImagesWithStartingSet";

/**
 * Picked once when the module loads: 10 images a page on mobile, 20 on tablet.
 */
const PAGE = Device.select({ mobile: 10, tablet: 20 });

/**
 * The string repeats the entry's own name, so change both together when you copy an entry.
 */
export const collectedImageInfiniteQueries = {
  getCharacterCollectedGeneratedImages: createCursorPaginationQuery(
    getCharacterCollectedGeneratedImages,
    PAGE,
    "getCharacterCollectedGeneratedImages",
  ),
  getCharacterCollectedImagesWithStartingSet: createCursorPaginationQuery(
    getCharacterCollectedImagesWithStartingSet,
    PAGE,
    "getCharacterCollectedImagesWithStartingSet",
  ),
  getStoryCollectedGeneratedImages: createCursorPaginationQuery(
    getStoryCollectedGeneratedImages,
    PAGE,
    "getStoryCollectedGeneratedImages",
  ),
  getStoryCollectedImagesWithStartingSet: createCursorPaginationQuery(
    getStoryCollectedImagesWithStartingSet,
    PAGE,
    "getStoryCollectedImagesWithStartingSet",
  ),
};
