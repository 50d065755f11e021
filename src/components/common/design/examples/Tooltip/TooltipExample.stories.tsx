/*
 * Registers the tooltip showcase in the catalogue, with one story that passes the dark theme and
 * the toggle flag over the shared exampleMeta.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { TooltipExampleScreen } from "./TooltipExampleScreen";

export default {
  title: "Design System/Tooltip",
  component: TooltipExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof TooltipExampleScreen>;

export const Default: StoryObj<typeof TooltipExampleScreen> = {
  name: "Tooltip",
  args: { showThemeToggle: true, theme: "dark" },
};
