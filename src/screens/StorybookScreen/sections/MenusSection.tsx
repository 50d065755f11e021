import { AppMenuExamples } from "./menus/AppMenuExamples";
import { ContextMenuExamples } from "./menus/ContextMenuExamples";
import { PopoverExample } from "./menus/PopoverExample";
import { SelectExamples } from "./menus/SelectExamples";
import { TooltipExamples } from "./menus/TooltipExamples";

export default function MenusSection() {
  return (
    <>
      <ContextMenuExamples />
      <SelectExamples />
      <PopoverExample />
      <TooltipExamples />
      <AppMenuExamples />
    </>
  );
}
