import { PopoverContent } from "./popover/PopoverContent";
import { PopoverRoot } from "./popover/PopoverRoot";
import { PopoverTrigger } from "./popover/PopoverTrigger";

export { usePopoverContext } from "./popover/PopoverContext";

export const Popover = { Root: PopoverRoot, Trigger: PopoverTrigger, Content: PopoverContent };

export default Popover;
