/*
 * Registers the Select demo screen in the component catalogue, with one story that starts in the
 * dark theme and requests the theme toggle.
 */
import type { Meta, StoryObj } from "@/components/common/catalogue/records";
import { exampleMeta } from "@/components/common/design/examples/frame/createExampleScreen";
import { SelectExampleScreen } from "./SelectExampleScreen";

export default {
  title: "Design System/Select",
  component: SelectExampleScreen,
  ...exampleMeta,
} satisfies Meta<typeof SelectExampleScreen>;

export const Default: StoryObj<typeof SelectExampleScreen> = {
  name: "Select",
  args: { showThemeToggle: true, theme: "dark" },
};
