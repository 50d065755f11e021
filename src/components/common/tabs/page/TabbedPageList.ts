import { useLayoutEffect } from "react";
import { type TabbedPageListProps, useTabbedPageStore } from "./TabbedPageContext";

/** The list of a tab of `TabbedPage`, which draws it: the page has one scroller for all its tabs. */
export function TabbedPageList<Item>(props: TabbedPageListProps<Item>) {
  const store = useTabbedPageStore();
  useLayoutEffect(() => {
    // The page hands the list its own items only.
    store.setState({ list: props as unknown as TabbedPageListProps<unknown> });
  }, [store, props]);
  return null;
}
