/*
 * Wraps `CollapsableView` with local state, for callers that needn't control it.
 */
import { useState } from "react";
import { CollapsableView, type CollapsableViewProps } from "./CollapsableView";

type Props = Omit<CollapsableViewProps, "collapsed" | "onPressCollapseButton">;

/** Long content that opens and closes by itself. */
export function Collapsable(props: Props) {
  // False means clipped: long content starts shortened, and `true` shows it whole.
  const [collapsed, setCollapsed] = useState(false);
  return (
    <CollapsableView
      {...props}
      collapsed={collapsed}
      onPressCollapseButton={() => setCollapsed((isWhole) => !isWhole)}
    />
  );
}
