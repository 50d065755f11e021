/*
 * Carries one popover's state from its root to the trigger and content, with null standing for no
 * root above.
 */
import { createContext } from "react";
import type { AnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { createContextHook } from "@/lib/createContextHook";

export const PopoverContext = createContext<AnchoredPanel | null>(null);

export const usePopoverContext = createContextHook(
  PopoverContext,
  "usePopoverContext must be used within a Popover.Root component",
);
