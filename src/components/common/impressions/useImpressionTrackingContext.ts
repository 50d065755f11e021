/*
 * Holds the context that carries the element tracker to the views below a provider; its null
 * default stands for having no provider.
 */
import { createContext } from "react";
import { createContextHook } from "@/lib/createContextHook";
import type { createElementTracker } from "./tracking/createElementTracker";

export const ImpressionTrackingContext = createContext<ReturnType<typeof createElementTracker> | null>(null);

export const useImpressionTrackingContext = createContextHook(
  ImpressionTrackingContext,
  "ImpressionTrackingView components must be used within ImpressionTrackingProvider",
);
