/*
 * Feeds the paged query for jobs to `usePagedList`, with one function for a page's items and
 * another for a job's id.
 */
import { imageGenerationInfiniteQueries } from "@/features/imageGeneration/imageGenerationInfiniteQueries";
import { usePagedList } from "@/services/query/usePagedList";

export const useInfiniteMyImageGenerations = ({ isLiked }: { isLiked?: boolean } = {}) =>
  usePagedList(
    imageGenerationInfiniteQueries.getMyImageGenerations({ isLiked }),
    ({ generations }) => generations,
    ({ generationId }) => generationId,
  );
