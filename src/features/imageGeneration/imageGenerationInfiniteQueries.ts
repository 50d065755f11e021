/*
 * Describes the two paged lists of the library, jobs and single pictures, for `usePagedList`. Each
 * entry joins the filter to the page being fetched and says where the items sit in the answer.
 */
import { createNumberedPagesQuery } from "@/services/query/createNumberedPagesQuery";
import { getMyGeneratedImages } from "./api/getMyGeneratedImages";
import { getMyImageGenerations } from "./api/getMyImageGenerations";

const PAGE_SIZE = 20;

type Filter = { isLiked?: boolean };

export const imageGenerationInfiniteQueries = {
  // `isLiked` belongs in the key: without it the liked and the unfiltered list would share one
  // cache entry.
  getMyImageGenerations: ({ isLiked }: Filter) =>
    createNumberedPagesQuery({
      queryKey: ["getMyImageGenerations", isLiked],
      pageSize: PAGE_SIZE,
      fetchPage: (page) => getMyImageGenerations({ isLiked, ...page }),
      getItems: ({ generations }) => generations,
    }),
  getMyGeneratedImages: ({ isLiked }: Filter) =>
    createNumberedPagesQuery({
      queryKey: ["getMyGeneratedImages", isLiked],
      pageSize: PAGE_SIZE,
      fetchPage: (page) => getMyGeneratedImages({ isLiked, ...page }),
      getItems: ({ images }) => images,
    }),
};
