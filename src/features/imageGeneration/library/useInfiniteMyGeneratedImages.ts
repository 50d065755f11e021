/*
 * Feeds the paged query for single pictures to `usePagedList`, with a selector that takes each
 * page's images.
 */
import { imageGenerationInfiniteQueries } from "@/features/imageGeneration/imageGenerationInfiniteQueries";
import { usePagedList } from "@/services/query/usePagedList";

export const useInfiniteMyGeneratedImages = ({ isLiked }: { isLiked?: boolean }) =>
  usePagedList(imageGenerationInfiniteQueries.getMyGeneratedImages({ isLiked }), ({ images }) => images);
