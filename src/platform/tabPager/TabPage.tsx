import { memo, type ReactNode } from "react";
import type { TabPageProps } from "./tabPagerProps";

type Props<Route> = TabPageProps<Route> & { render: (props: TabPageProps<Route>) => ReactNode };

/** Kept from being drawn again whenever the index changes. */
export const TabPage = memo(function TabPage({ render, ...props }: Props<unknown>) {
  return render(props);
}) as <Route>(props: Props<Route>) => ReactNode;
