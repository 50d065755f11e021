import { ContextMenuContent } from "./contextMenu/ContextMenuContent";
import { ContextMenuProvider, type ContextMenuProviderProps } from "./contextMenu/ContextMenuProvider";
import { ContextMenuRow } from "./contextMenu/ContextMenuRow";
import { ContextMenuTrigger } from "./contextMenu/ContextMenuTrigger";

export {
  ContextMenuContext,
  useContextMenuContext,
  useContextMenuContextSafe,
} from "./contextMenu/ContextMenuContext";
export { ContextMenuProvider };

function Root(props: ContextMenuProviderProps) {
  return <ContextMenuProvider {...props} />;
}
Root.displayName = "ContextMenu.Root";

/** A small menu beside the element that opens it. The usual one: `menus/ContextMenu`. */
export const ContextMenu = {
  Root,
  Trigger: ContextMenuTrigger,
  Content: ContextMenuContent,
  Row: ContextMenuRow,
};

export default ContextMenu;
