/*
 * Loads the image styles once and keeps them fresh indefinitely; `hasFailed` is set only when
 * there are none to show.
 */
import { useQuery } from "@tanstack/react-query";
import { imageGenerationQueryKeys } from "./imageGenerationQueryKeys";

export function useGetImageGenerationStyles() {
  const { data, isError, refetch } = useQuery({
    ...imageGenerationQueryKeys.getImageGenerationStyles,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return { imageStyles: data?.imageStyles, hasFailed: isError && !data, retry: () => void refetch() };
}
