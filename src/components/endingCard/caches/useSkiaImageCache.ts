import { useQuery } from "@tanstack/react-query";
import { keptForGood, skiaQueryKeys } from "./skiaQueryKeys";

/** Loads a card's picture ahead of the card. */
export const useSkiaImageCache = (address = "") =>
  useQuery({ ...skiaQueryKeys.fetchImage(address), ...keptForGood, enabled: address !== "" });
