/*
 * Links a row of tabs with its items: the selected value and the look go down, while selections,
 * places and errors come back up through callbacks.
 */
import { createContext } from "react";
import { createContextHook } from "@/lib/createContextHook";
import type { TabsVariant, TabsWidth } from "./records";

/**
 * The item's left offset and width, which the line takes over as its own.
 */
export type TabsItemLayout = { x: number; width: number };

type TabsContextValue = {
  value: string;
  onValueChange: (value: string) => void;
  variant: TabsVariant;
  tabWidth: TabsWidth;
  /** The underline variant's: they place and colour the line. */
  registerItemLayout?: (value: string, layout: TabsItemLayout) => void;
  /**
   * Absent for pills, which have no line, so an item must check before calling.
   */
  registerItemError?: (value: string, error: boolean) => void;
};

export const TabsContext = createContext<TabsContextValue | null>(null);

export const useTabsContext = createContextHook(TabsContext, "TabsItem must be used within Tabs");
