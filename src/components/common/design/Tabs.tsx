import { TabsSelector, type TabsSelectorProps } from "./tabs/TabsSelector";
import { TabsView, type TabsViewProps } from "./tabs/TabsView";

export type TabsProps = TabsViewProps | TabsSelectorProps;

/** With `tabs`, pages under a bar; else a row of `TabsItem`. The usual one: `tabs/Tabs`. */
export const Tabs = (props: TabsProps) =>
  "tabs" in props && Array.isArray(props.tabs) ? (
    <TabsView {...props} />
  ) : (
    <TabsSelector {...(props as TabsSelectorProps)} />
  );
