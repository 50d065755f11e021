import { createContext, type ReactElement } from "react";
import type { StoreApi } from "zustand";
import { createContextHook } from "@/lib/createContextHook";

export type TabbedPageListProps<Item> = {
  items: Item[];
  getKey: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Scrolls with the items. */
  header: ReactElement;
  /** Stands where the items would be, while there are none. */
  placeholder?: ReactElement;
  footer?: ReactElement;
  paddingBottom?: number;
  onEndReached: () => void;
  onItemSeen?: (item: Item, index: number, impId: string) => void;
};

export type TabbedPageStore = StoreApi<{ list: TabbedPageListProps<unknown> | undefined }>;

export const TabbedPageContext = createContext<TabbedPageStore | null>(null);

export const useTabbedPageStore = createContextHook(
  TabbedPageContext,
  "TabbedPageList must be used within TabbedPage",
);
