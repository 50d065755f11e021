/*
 * Loads products and offers, replacing absent lists with steady defaults.
 */
import { useQuery } from "@tanstack/react-query";
import { megaTalkQueryKeys } from "./megaTalkQueryKeys";
import type { ProductDTO } from "./records";

/**
 * Shared, so that the reference stays the same between renders without data.
 */
const NONE: ProductDTO[] = [];

export function useGetPebbitProducts({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, isError, isFetching, refetch } = useQuery({
    ...megaTalkQueryKeys.getPebbitProducts,
    enabled,
  });
  // An empty offer list becomes null, like an absent one.
  return {
    products: data?.products ?? NONE,
    promotions: data?.promotions?.length ? data.promotions : null,
    /** Nothing is there, and asking has failed. */
    isFailed: isError && !data,
    isRetrying: isFetching,
    refetch,
  };
}
