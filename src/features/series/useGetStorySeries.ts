/*
 * Loads one series by its id, and stays idle while the id is missing or empty.
 */
import { useQuery } from "@tanstack/react-query";
import { storySeriesQueryKeys } from "./storySeriesQueryKeys";

export const useGetStorySeries = ({ seriesId = "" }: { seriesId?: string }) =>
  useQuery({
    ...storySeriesQueryKeys.getStorySeries({ seriesId }),
    enabled: seriesId !== "",
  });
