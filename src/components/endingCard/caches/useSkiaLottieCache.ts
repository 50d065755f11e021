/*
 * Loads a Lottie file once per address; without an address the query stays disabled.
 */
import { useQuery } from "@tanstack/react-query";
import { keptForGood, skiaQueryKeys } from "./skiaQueryKeys";

export const useSkiaLottieCache = (address = "") =>
  useQuery({ ...skiaQueryKeys.fetchLottie(address), ...keptForGood, enabled: address !== "" });
