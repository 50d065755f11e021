/*
 * Holds the reads of image generation: the styles, a job's stored result, its live status and the
 * paged library lists. The stored result and the polled status are separate queries. While a job
 * runs the status is polled, and when it ends the stored result is invalidated, which brings the
 * final images to whoever shows the job. If that last read fails, the result query keeps retrying
 * on its own.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { refreshBalances } from "@/features/wallet/balance";
import { Analytics } from "@/services/analytics/Analytics";
import { isNotFound } from "@/services/http/errors";
import { createNumberedPagesQuery } from "@/services/query/pagedQueries";
import { useJobPolling } from "@/services/query/useJobPolling";
import { usePagedList } from "@/services/query/usePagedList";
import {
  getImageGenerationResult,
  getImageGenerationStatus,
  getImageGenerationStyles,
  getMyGeneratedImages,
  getMyImageGenerations,
} from "./api";
import type { ImageGenerationType } from "./records";

export const imageGenerationQueryKeys = createQueryKeys("@imageGeneration", {
  // The id is part of the key, so invalidating one job leaves other jobs and the styles alone.
  getImageGenerationResult: ({ generationId }: { generationId: string }) => ({
    queryKey: [generationId],
    queryFn: () => getImageGenerationResult({ generationId }),
  }),
  getImageGenerationStyles: { queryKey: null, queryFn: getImageGenerationStyles },
});

/**
 * Styles never go stale by age, so one successful load serves later mounts for as long as it stays
 * cached.
 */
export function useGetImageGenerationStyles() {
  const { data, isError, refetch } = useQuery({
    ...imageGenerationQueryKeys.getImageGenerationStyles,
    staleTime: Number.POSITIVE_INFINITY,
  });
  // An error counts only while there is nothing to show; with styles in the cache a failed refetch
  // stays silent.
  return { imageStyles: data?.imageStyles, hasFailed: isError && !data, retry: () => void refetch() };
}

const RETRY_MS = 3000;

/**
 * Reads a job as the server stores it. It refetches on a timer in one case: the last read failed
 * while the cached copy still says "running". Then it tries every 3000 ms until a read succeeds.
 */
export function useGetImageGenerationResult({
  generationId = "",
  enabled = true,
}: {
  generationId?: string;
  /**
   * `enabled` is true by default, so a caller that has no id yet must pass false, or a request
   * goes out without a real one.
   */
  enabled?: boolean;
}) {
  const { data, error, isLoading, refetch } = useQuery({
    ...imageGenerationQueryKeys.getImageGenerationResult({ generationId }),
    enabled,
    // Polling has stopped, but the final result couldn't be loaded: try again.
    refetchInterval: ({ state }) =>
      state.status === "error" && state.data?.status === "running" ? RETRY_MS : false,
  });
  return {
    data,
    isLoading,
    refetch,
    /** Not set when the job doesn't exist. */
    hasFailed: error !== null && !data && !isNotFound(error),
  };
}

type Options = {
  generationId: string;
  /** Poll while the stored job is running. */
  enabled: boolean;
  screenName: string;
  /** The tab that shows the job. Only it logs the outcome. */
  tabType?: ImageGenerationType;
  feMsgId?: string | null;
};

/** Polls the status of a job until it ends. Components that show the same job share the query. */
export function useImageGenerationPolling({ generationId, enabled, screenName, tabType, feMsgId }: Options) {
  const queryClient = useQueryClient();
  const { data, isOver } = useJobPolling({
    query: { queryKey: [generationId], queryFn: () => getImageGenerationStatus({ generationId }) },
    isActive: enabled && generationId !== "",
    // Both "completed" and "failed" end the polling.
    isOver: ({ status }) => status !== "running",
    // The stored result still says "running" at this point, so it has to be read again for the
    // outcome to appear.
    onEnd() {
      // Failed images are refunded.
      void refreshBalances(queryClient);
      const { queryKey } = imageGenerationQueryKeys.getImageGenerationResult({ generationId });
      return queryClient.invalidateQueries({ queryKey });
    },
  });

  // An effect event sees the latest props and answer without making them dependencies. A changed
  // `screenName` or `feMsgId` therefore doesn't log the same end twice.
  const logEnd = useEffectEvent(() => {
    // Without a `tabType` the component only follows the job, and the outcome is left for the tab
    // to log.
    if (!tabType || !data) return;
    const isDone = data.status === "completed";
    Analytics.logEvent(isDone ? "generate_done" : "generate_fail", {
      ...(isDone && { fe_msg_id: feMsgId }),
      feature_name: "image_create",
      generation_id: generationId,
      is_new: tabType === "generate",
      screen_name: screenName,
      service_detail: "",
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: log once per job
  useEffect(() => {
    // `generationId` is a dependency so that going straight from one ended job to another runs the
    // effect again, though `isOver` stays true.
    if (isOver) logEnd();
  }, [isOver, generationId]);

  // Undefined until the polling has an answer.
  return { status: data?.status };
}

const PAGE_SIZE = 20;

type Filter = { isLiked?: boolean };

/**
 * The filter is part of both keys, so liked and unfiltered lists are cached apart.
 */
const imageGenerationInfiniteQueries = {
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

export const useInfiniteMyGeneratedImages = ({ isLiked }: { isLiked?: boolean }) =>
  usePagedList(imageGenerationInfiniteQueries.getMyGeneratedImages({ isLiked }), ({ images }) => images);

/**
 * Besides the items of a page, `usePagedList` is given a function that returns a job's id.
 */
export const useInfiniteMyImageGenerations = ({ isLiked }: { isLiked?: boolean } = {}) =>
  usePagedList(
    imageGenerationInfiniteQueries.getMyImageGenerations({ isLiked }),
    ({ generations }) => generations,
    ({ generationId }) => generationId,
  );
