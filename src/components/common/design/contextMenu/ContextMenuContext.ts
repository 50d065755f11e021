/*
 * Carries one menu's panel to its parts through React context. Outside a provider the context is
 * null, which `useContextMenuContextSafe` returns as it is.
 */
import { createContext, useContext } from "react";
import type { AnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { createContextHook } from "@/lib/createContextHook";

export const ContextMenuContext = createContext<AnchoredPanel | null>(null);

export const useContextMenuContext = createContextHook(
  ContextMenuContext,
  "useContextMenuContext must be used within a ContextMenu.Root component",
);

export const useContextMenuContextSafe = () => useContext(ContextMenuContext);
